import { useState } from 'react';
import { useLoad } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { getPaymentInstruction } from '../actions';
import { GuidePage, GuideSection } from '../views/parts/guides';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTINSTRUCTION: { bank: string };
  }
}

export function PaymentInstruction({ navigation, route }: ScreenProps<'PAYMENTINSTRUCTION'>) {
  const name = String(route.params?.bank ?? '');
  const [opened, setOpened] = useState(0);
  const load = useLoad(getPaymentInstruction({ params: { name } }), {
    key: name,
    enabled: name !== '',
  });

  return (
    <GuidePage name="PaymentInstruction" load={load} onClose={navigation.goBack}>
      {load.data?.map(({ title, description }, index) => (
        <GuideSection
          key={index}
          title={title}
          markup={description}
          isOpen={index === opened}
          onPress={() => setOpened(index)}
        />
      ))}
    </GuidePage>
  );
}
