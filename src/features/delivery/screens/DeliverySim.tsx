import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { useErrand, useLoad } from '@/components';
import { getLogisticList } from '@/features/orders/couriers/actions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { isEmpty } from '@/utils/values';
import { AddressEditor } from '../form/AddressEditor';
import { CourierOrderForm } from '../form/CourierOrderForm';

export function DeliverySim({ navigation, route: { params } }: ScreenProps<'DELIVERYSIM'>) {
  useErrand(params);
  const hasContent = useAppSelector(state => !isEmpty(state.logistic.data));
  const couriers = useLoad(getLogisticList(), { hasContent });
  useEffect(() => {
    void Analytic.onDidMountDeliverySim();
    const visit = dynatrace.userOpenSimDelivery();
    return () => void visit?.leaveAction();
  }, []);

  if (params?.isChangeProfileAddress) {
    return (
      <AddressEditor
        navigation={navigation}
        incoming={params?.addressFromNavigate ?? {}}
        isListLost={couriers.isLost}
        onSave={params?.onSaveAddress}
      />
    );
  }
  const request = params?.requestNewSIM ? 'simRequest' : 'join';
  const mode = params?.isReqSimActiveUser ? 'replacement' : request;
  return <CourierOrderForm navigation={navigation} mode={mode} />;
}
