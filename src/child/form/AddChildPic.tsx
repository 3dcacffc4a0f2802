/*
 * Lets the user pick, see and remove one photo of a child. Pressing the upload box opens the
 * source sheet of useMediaSources, and the file that comes back goes to setChildImg; the parent's
 * new childImg then swaps the box for the framed picture. The photo itself is held by the parent,
 * so the same component serves a new child and an existing one.
 */
import { StyleSheet, View } from 'react-native';

import { CHILD_TEXTS } from '@/child/form/childTexts';
import type { ChildPhoto } from '@/child/saving/childPhoto';
import { mediaType } from '@/common/mediaType';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { FormStyle } from '@/components/form/FormStyle';
import { ImageComponent } from '@/components/media/ImageComponent';
import { boxHeight } from '@/components/picker/boxHeight';
import { LibraryAccessSheet } from '@/components/picker/LibraryAccessSheet';
import { MediaFrame } from '@/components/picker/MediaFrame';
import { MediaPicker } from '@/components/picker/MediaPicker';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import type { SourceSheet } from '@/components/picker/sourceSheets';
import { UploadBox } from '@/components/picker/UploadBox';
import { useMediaSources } from '@/components/picker/useMediaSources';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';

type Props = {
  /**
   * Whether there is a photo is judged by path alone. An empty object stands for none, which is
   * why removing passes {} and not undefined.
   */
  childImg: ChildPhoto;
  setChildImg: (photo: ChildPhoto) => void;
  /** Of a child who is there already. */
  childName?: string;
  /** Takes the photo over; without it each change counts at once. */
  onProfilePicUpdate?: () => void;
};

/**
 * Builds the sheet for the access the phone has granted. Full access gives three choices; limited
 * access gives four, with a reworded library entry and one more for widening the selection. The
 * satisfies clause keeps the pairs typed as choices inside the spread.
 */
const photoSheet = (isLimited: boolean): SourceSheet => ({
  title: 'Select a Photo',
  choices: [
    ['Take a Photo', 'camera'],
    [isLimited ? 'Choose from selected Photos' : 'Choose From Photo Library', 'library'],
    ...(isLimited ? ([['Select more Photos', 'libraryThenMore']] satisfies SourceSheet['choices']) : []),
    [PICKER_TEXTS.changeSettings, 'settings'],
  ],
});

/**
 * Passing onProfilePicUpdate switches to the wording for an existing child and adds the save
 * button. Pass childName along with it, as the label then contains the name.
 */
export function AddChildPic({ childImg, setChildImg, childName, onProfilePicUpdate }: Props) {
  const { open, accessSheet } = useMediaSources({
    kind: mediaType.PHOTO,
    sheet: photoSheet,
    library: {},
    camera: { settlesRefusal: true },
    // One photo is kept: the first file is taken and any others are ignored.
    onFiles: ([photo]) => setChildImg(photo),
  });

  return (
    <View style={FormStyle.formContainer}>
      <DefaultText style={FormStyle.formLabel}>
        {onProfilePicUpdate ? `Add/Update ${childName}’s Photo (optional)` : CHILD_TEXTS.photo}
      </DefaultText>
      {childImg.path ? (
        <View ref={hideFromRecording}>
          <MediaFrame name="photo" onRemove={() => setChildImg({})}>
            <ImageComponent source={{ uri: childImg.path }} style={MediaPicker.image} />
          </MediaFrame>
        </View>
      ) : (
        <UploadBox label={CHILD_TEXTS.addPhoto} onPress={open} style={styles.box} />
      )}
      {onProfilePicUpdate && <ButtonPrimary text={CHILD_TEXTS.save} onPress={onProfilePicUpdate} />}
      <LibraryAccessSheet {...accessSheet} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: boxHeight, marginBottom: 16 } });
