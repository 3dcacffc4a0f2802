/*
 * Shows one age essential as a line that opens and closes. Opened, it holds either the single file
 * that came with the behaviour, just to look at, or a picker for videos. `essentialOf` finds the
 * kind by the text, and the kind names the list of the form that the picker reads and changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { mediaType } from '@/common/mediaType';
import { isEmpty } from '@/common/utils/text';
import { Touchable } from '@/components/button/Touchable';
import { ImageComponent } from '@/components/media/ImageComponent';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';
import { DefaultText } from '@/components/text/DefaultText';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import { type EssentialMedia, essentialOf } from '@/journal/editor/essentials';
import type { EntryForm } from '@/journal/editor/useEntryForm';
import type { Behaviour } from '@/journal/saving/entry';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

type Props = { behaviour: Behaviour; form: EntryForm; change: (part: Partial<EntryForm>) => void };

/** One age essential, which opens to its videos. */
export function MilestoneImagePickerComponent({ behaviour, form, change }: Props) {
  const { id, text, file_kind, multimedia_urls } = behaviour;
  const kind = essentialOf(behaviour);
  // Sets the first state only: open if there is a file or the list already has videos. Later
  // changes of the form don't open or close the row.
  const [isOpen, setOpen] = useState(Boolean(behaviour.has_file) || (kind && form[kind.list].length > 0));
  // Stored `multimedia_urls` win: a behaviour with both these and a `file_kind` gets the picker,
  // not the single file.
  const hasSingleFile = isEmpty(multimedia_urls) && Boolean(file_kind);

  // A behaviour with neither a single file nor a known kind opens to nothing, as there is no list
  // to put videos in.
  return (
    <View style={styles.row}>
      <Touchable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} style={styles.line}>
        {kind && <Picture source={kind.icon} resizeMode="contain" style={styles.icon} />}
        <DefaultText color={Colors.themeGreen} style={styles.text}>
          {text}
        </DefaultText>
      </Touchable>
      {isOpen && hasSingleFile && <SingleFile {...behaviour} />}
      {isOpen && !hasSingleFile && kind && <Videos id={id} list={kind.list} form={form} change={change} />}
    </View>
  );
}

function SingleFile({ has_file, file_kind, url }: Behaviour) {
  // The player needs both the file and the video kind; otherwise the url goes to the picture.
  if (has_file && file_kind === Enums.BehaviourFileKind.VIDEO) return <QMVideoPlayer url={url} />;
  return <ImageComponent source={{ uri: url }} style={styles.picture} />;
}

type VideosProps = Pick<Props, 'form' | 'change'> & { id: string; list: keyof EssentialMedia };

function Videos({ id, list, form, change }: VideosProps) {
  // A new array for the picker, but with the same items, which is why `remove` can compare them by
  // identity.
  const media = [...form[list]];

  // Updates three fields at once. If the one video left is stored under '5', the list becomes
  // empty, '5' joins `behaviourMediaIds` and the behaviour leaves `behaviours`. With a second
  // video still there, the behaviour stays.
  const remove = (position: number) => {
    const removed = media[position];
    const left = media.filter(item => item !== removed);
    // Asks whether the key is there, not what it holds: an item with `isLocalmedia: false` also
    // counts as not stored.
    const isStored = !Object.hasOwn(removed, 'isLocalmedia') && removed.id !== undefined;
    change({
      [list]: left,
      behaviourMediaIds: isStored ? [...form.behaviourMediaIds, removed.id ?? ''] : form.behaviourMediaIds,
      behaviours: left.length > 0 ? form.behaviours : form.behaviours.filter(behaviour => behaviour.id !== id),
    });
  };

  return (
    <QMAddMoreMediaPicker
      fileType={mediaType.VIDEO}
      media={media}
      setMedia={videos => change({ [list]: videos })}
      removeMultipleMedia={remove}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  icon: { width: 32, height: 32 },
  text: { flex: 1 },
  picture: { height: 200 },
});
