import type { BundleItem, LboCampaign, ToppingItem } from '@/store/catalogueRecords';

export const aPackage = (fields: Partial<BundleItem> = {}): BundleItem => ({
  id: '1',
  title: 'Mingguan',
  price: 25_000,
  data: 7,
  validity: 7,
  ...fields,
});

export const aTopping = (fields: Partial<ToppingItem> = {}): ToppingItem => ({
  id: '8',
  type: 'package',
  title: { id: 'Musik', en: 'Music' },
  description: { id: 'Kuota musik', en: 'Data for music' },
  price: 5_000,
  quota: 2,
  unit: { id: 'GB', en: 'GB' },
  validity: 7,
  category: { name: 'music' },
  ...fields,
});

export const localCampaign: LboCampaign = {
  campaignId: 3,
  campaignName: 'Promo Bandung',
  campaignDescription: 'Khusus di Bandung',
  campaignLocation: 'Bandung',
  campaignImage: '',
  campaignValidity: 7,
};
