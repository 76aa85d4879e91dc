import { useState } from 'react';
import { View } from 'react-native';
import { Color, Image, ImageSlider, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { LbpCampaign, LbpEvent } from '@/store/slices/lbo';

type Single = {
  isMultiple?: false;
  singleData: LbpEvent;
  image: string;
  title: string;
  date: string;
  onPress?: (event: LbpEvent) => unknown;
};
type Multiple = { isMultiple: true; dataList: LbpCampaign[]; onPress?: (campaign: LbpCampaign) => unknown };
type Props = { name: string; location: string } & (Single | Multiple);

function Caption({ location, date, title }: Record<'location' | 'date' | 'title', string>) {
  return (
    <View style={styles.caption}>
      <View style={styles.line}>
        <Text caption lg translate={false} numberOfLines={1} style={styles.place}>
          {location}
        </Text>
        <Text caption lg translate={false} numberOfLines={1} color={Color.grey75} style={styles.date}>
          {date}
        </Text>
      </View>
      <Text bold translate={false} numberOfLines={1}>
        {title}
      </Text>
    </View>
  );
}

function Campaigns({
  name,
  location,
  dataList,
  onPress,
}: Omit<Multiple, 'isMultiple'> & Pick<Props, 'name' | 'location'>) {
  const [index, setIndex] = useState(0);
  const shown = dataList.at(index) ?? dataList.at(0);
  if (!shown) return null;
  return (
    <Card name={name} onPress={() => onPress?.(shown)} style={styles.card}>
      <ImageSlider
        isLBO
        data={dataList}
        width={WIDTH}
        isShowPagination={dataList.length > 1}
        caroselImageStyle={styles.picture}
        onSnapToItem={setIndex}
        onPress={onPress}
      />
      <Caption location={location} date={shown.date} title={shown.campaignName} />
    </Card>
  );
}

export function CardLBP(props: Props) {
  if (props.isMultiple) return <Campaigns {...props} />;
  const { name, location, image, title, date, singleData, onPress } = props;
  return (
    <Card name={name} onPress={() => onPress?.(singleData)} style={styles.card}>
      <Image source={{ uri: image }} style={styles.picture} />
      <Caption location={location} date={date} title={title} />
    </Card>
  );
}

const { xxxs, xs, m } = METRICS.gutter;
const WIDTH = METRICS.screen.width - 2 * m;

const styles = sheet({
  card: { width: WIDTH },
  picture: { width: WIDTH, height: (WIDTH * 49) / 109, backgroundColor: Color.grey25 },
  caption: { gap: xxxs, padding: moderateScale(12) },
  line: { flexDirection: 'row', gap: xs },
  place: { flex: 1 },
  date: { flexShrink: 0, textAlign: 'right' },
});
