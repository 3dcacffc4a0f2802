/*
 * Shows one center as a card with up to four ways to reach it: map, mail, phone and website. Each
 * row gets its text and, where the center has the detail, a handler that opens the matching app or
 * page. A detail that is missing still takes up its row, greyed and disabled, so that cards keep
 * the same shape.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { isIos, openMap, openSystemLink } from '@/platform/system';
import { type EisCenter, hostOf, mapLink } from '@/reports/nextSteps/eisCenters';
import { openLink } from '@/services/LinkHelper';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * Opening can fail, for instance on a device without a mail or phone app. The rejection is
 * swallowed here so that it does not surface as an unhandled one.
 */
const ignoreFailure = (opening: Promise<void>) => void opening.catch(() => undefined);

/** How to reach one centre. */
export function EisCenterCard({ center }: { center: EisCenter }) {
  const { name, address, emailAddress, phoneNumber, link } = center;
  // The link depends on the platform. Without one the address is still shown, but cannot be
  // pressed.
  const map = mapLink(center, isIos);
  // The same host is shown and opened, always with https, so the parent lands where the text says.
  const host = hostOf(link);

  return (
    <View style={styles.card}>
      <DefaultText size={FONT_SIZE.LARGE}>{name}</DefaultText>
      <Way icon="place" text={address} onPress={map && (() => ignoreFailure(openMap(map)))} />
      <Way
        icon="email"
        text={emailAddress}
        onPress={emailAddress && (() => ignoreFailure(openSystemLink(`mailto:${emailAddress}`)))}
      />
      <Way
        icon="phone"
        text={phoneNumber}
        onPress={phoneNumber && (() => ignoreFailure(openSystemLink(`tel:${phoneNumber}`)))}
      />
      <Way icon="public" text={host} onPress={host && (() => void openLink(`https://${host}`))} />
    </View>
  );
}

/**
 * The empty string and null are allowed because callers write the detail, then && and the handler:
 * a phone number of '' arrives here as '' itself.
 */
type WayProps = { icon: string; text?: string | null; onPress?: (() => void) | '' | null };

/**
 * Uses || and not ??, so that an empty string is treated like null: no handler, and "Not
 * Available" as the text.
 */
function Way({ icon, text, onPress }: WayProps) {
  return (
    <Touchable disabled={!onPress} onPress={onPress || undefined} style={styles.way}>
      <IconComponent type={IconType.MaterialIcons} name={icon as 'place'} size={20} color={Colors.themeGreen} />
      <DefaultText type={FONT_TYPE.REGULAR} color={onPress ? Colors.themeGreen : Colors.textCol} style={styles.text}>
        {text || 'Not Available'}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 16, backgroundColor: Colors.themeGreenLight },
  way: { minHeight: 44, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, lineHeight: 20 },
});
