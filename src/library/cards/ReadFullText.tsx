/*
 * Lays out the full text of an activity or a tip beneath a common heading. The showCheckBox flag
 * decides which: true hands the props to ActivityText, false prints the plain text between a line
 * and some space. Nothing is stored here, so the saved and tried states are as current as the
 * props the parent passes.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { ActivitiesUploadMedia } from '@/library/cards/ActivitiesUploadMedia';
import type { CardActivity } from '@/library/cards/cardActivity';
import { ClickableIcons } from '@/library/cards/ClickableIcons';
import { FreqAndDurComponent } from '@/library/cards/FreqAndDurComponent';
import { shareContent } from '@/library/cards/shareContent';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Heading = {
  /** "Activity" or "Guidance/Tips" */
  type: string;
  /** The label of the category */
  heading: string;
  /** The label of the age bracket */
  ageGroup?: string | null;
};

type OfActivity = {
  /**
   * The literal type ties the flag to the other members: with true a caller must give dataDetails
   * and the favourite props, with false just the text. The flag selects a layout; this component
   * draws no check box of its own.
   */
  showCheckBox: true;
  dataDetails: CardActivity;
  isFavourite: boolean;
  addToFavourite: () => void;
  /** The activity is tried. */
  isSelected?: boolean;
  fromDashBoard?: boolean;
};

type OfTip = { showCheckBox: false; text: string };

/** The full text of an activity, with its videos, or of a tip: what a card's sheet holds. */
export function ReadFullText(props: Heading & (OfActivity | OfTip)) {
  // The props stay whole because text exists in one half of the union alone, so it can be read
  // only after a check on props.showCheckBox has narrowed them.
  const { type, heading, ageGroup } = props;
  // With type "Activity", heading "Play" and ageGroup "18 Months" the header reads "Activity: Play
  // | 18 Months". Without an age group the bar is left out too.
  return (
    <View style={styles.page}>
      <DefaultText type={FONT_TYPE.BOLD} accessibilityRole="header">
        {`${type}: ${heading} ${ageGroup ? `| ${ageGroup}` : ''}`}
      </DefaultText>
      {props.showCheckBox ? (
        <ActivityText {...props} />
      ) : (
        <>
          <View style={styles.line} />
          <Words>{props.text}</Words>
          <View style={styles.endOfTip} />
        </>
      )}
    </View>
  );
}

function ActivityText({ dataDetails, isFavourite, addToFavourite, isSelected = false, fromDashBoard }: OfActivity) {
  // The fragment makes these elements direct children of the page, so its gap of 12 separates
  // them. A wrapping View would take that spacing away.
  return (
    <>
      <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
        {dataDetails.title}
      </DefaultText>
      <View style={styles.band}>
        <Words>{dataDetails.proe}</Words>
      </View>
      <Words>{dataDetails.context}</Words>
      <FreqAndDurComponent frequencyVal={dataDetails.frequency} durationVal={dataDetails.duration} />
      <View style={styles.line} />
      <DefaultText type={FONT_TYPE.BOLD}>You’ll need:</DefaultText>
      <Words>{dataDetails.materials}</Words>
      <DefaultText type={FONT_TYPE.BOLD}>Description:</DefaultText>
      <Words>{dataDetails.description}</Words>
      <ClickableIcons
        isFavourite={isFavourite}
        addToFavourite={addToFavourite}
        shareContent={shareContent(true, dataDetails)}
      />
      <ActivitiesUploadMedia activity={dataDetails} isTried={isSelected} fromDashBoard={fromDashBoard} />
      <View style={styles.underFooter} />
    </>
  );
}

/**
 * Accepts null, so the nullable members of an activity can be passed without a check; React prints
 * nothing for them, while the captions above them remain.
 */
function Words({ children }: { children?: string | null }) {
  return (
    <DefaultText type={FONT_TYPE.REGULAR} style={styles.words}>
      {children}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: Colors.borderColor },
  band: { padding: 10, borderRadius: 6, backgroundColor: Colors.inputBackground },
  words: { lineHeight: 21 },
  /** So that the sheet's button covers no text. */
  underFooter: { height: 68 },
  endOfTip: { height: 20 },
});
