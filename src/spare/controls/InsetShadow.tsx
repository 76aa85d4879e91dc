/*
 * Hands EdgeShadows four strips that lie just outside the edges of a box and passes the other
 * props through.
 */
import { moderateScale, sheet } from '@/components';
import { EdgeShadows, type EdgeShadowProps } from '@/components/controls/EdgeShadows';

export function InsetShadow(props: Omit<EdgeShadowProps, 'shadowStyle'>) {
  return <EdgeShadows {...props} strips={strips} />;
}

const thickness = moderateScale(12);

/**
 * Each strip is shifted out by its own thickness, so one 12 wide at left -12 ends where the box
 * begins.
 */
const strips = sheet({
  left: { width: thickness, height: '100%', left: -thickness },
  top: { width: '100%', height: thickness, top: -thickness },
  right: { width: thickness, height: '100%', right: -thickness },
  bottom: { width: '100%', height: thickness, bottom: -thickness },
});
