import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';

export function RejectionNote({ comment }: { comment: string }) {
  return (
    <View testID="RejectionNote" style={styles.box}>
      <Text translate={false} style={styles.comment}>
        {comment}
      </Text>
      <View style={styles.sender}>
        <Image source="imgAvatarMiora" style={styles.avatar} />
        <View>
          <Text caption md color={Color.grey100} text="requestSimCard.status.fail.messageFrom" />
          <Text bold text="requestSimCard.status.fail.miora" />
        </View>
      </View>
    </View>
  );
}

const gap = moderateScale(12);

const styles = sheet({
  box: { gap, padding: METRICS.gutter.s, borderRadius: moderateScale(16), backgroundColor: Color.grey15 },
  comment: { lineHeight: moderateScale(21) },
  sender: {
    flexDirection: 'row',
    alignItems: 'center',
    gap,
    paddingTop: gap,
    borderTopWidth: 1,
    borderColor: Color.grey25,
  },
  avatar: { width: moderateScale(36), height: moderateScale(36), borderRadius: moderateScale(18) },
});
