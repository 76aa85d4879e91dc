import { moderateScale, sheet } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { EdgeShadows, type EdgeShadowProps } from './EdgeShadows';

export function InnerShadow(props: EdgeShadowProps) {
  return <EdgeShadows {...props} strips={strips} />;
}

const borderRadius = moderateScale(50);
const side = { width: moderateScale(10), height: '100%', borderRadius } as const;
const across = { width: '100%', height: moderateScale(10), borderRadius } as const;

const strips = sheet({
  left: {
    ...side,
    left: moderateScale(-9),
    top: moderateScale(isIos ? -7 : -8),
    transform: [{ rotate: isIos ? '25deg' : '40deg' }],
  },
  top: { ...across, top: moderateScale(-10) },
  right: {
    ...side,
    right: moderateScale(-9),
    top: moderateScale(isIos ? -6 : -8),
    transform: [{ rotate: isIos ? '150deg' : '135deg' }],
  },
  bottom: { ...across, bottom: moderateScale(-10) },
});
