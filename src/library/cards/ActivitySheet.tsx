import { View } from 'react-native';

import { Enums } from '@/common/Enums';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { FooterContent } from '@/library/activities/FooterContent';
import type { CardActivity } from '@/library/cards/cardActivity';
import { ReadFullText } from '@/library/cards/ReadFullText';
import { useCardActivity } from '@/library/cards/useCardActivity';

type Props = {
  activity: CardActivity;
  /** The label of the age bracket */
  ageGroup?: string | null;
  open: boolean;
  onClose: () => void;
  /** Of the analytics event of a try. */
  eventName?: string;
  /** Once the service has taken a bookmark, or its removal. */
  removeFromFav?: (id: string) => void;
};

/** All there is to read on an activity, with what the parent can make of it. */
export function ActivitySheet({ activity, ageGroup, open, onClose, ...options }: Props) {
  const { isFavourite, addToFavourite, isTried, isSending, onMarkAsDone } = useCardActivity(activity, options);

  return (
    <QMActionSheet
      open={open}
      accessibilityLabel={activity.title ?? 'Activity'}
      onClose={onClose}
      noSpace
      setHeight
      RenderFooter={() => <FooterContent isSelected={isTried} inProg={isSending} onMarkAsDone={onMarkAsDone} />}
    >
      <View style={{ paddingBottom: 30 }}>
        <ReadFullText
          type="Activity"
          heading={Enums.ActivitiesCategory.CHOICES[activity.category ?? ''] ?? ''}
          ageGroup={ageGroup}
          showCheckBox
          dataDetails={activity}
          isFavourite={isFavourite}
          addToFavourite={addToFavourite}
          isSelected={isTried}
        />
      </View>
    </QMActionSheet>
  );
}
