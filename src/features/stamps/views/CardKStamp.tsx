import { MerchandiseCard, type MerchandiseCardProps } from './MerchandiseCard';
import { MissionCard, type MissionCardProps } from './MissionCard';

export function CardKStamp(props: MerchandiseCardProps | ({ type: 'mission' } & MissionCardProps)) {
  return props.type === 'mission' ? <MissionCard {...props} /> : <MerchandiseCard {...props} />;
}
