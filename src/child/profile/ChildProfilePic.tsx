/*
 * Shows the child's picture as a button, with initials built from the name in the form.
 * ChildAvatar gets both, since a child without a photo has no `path`.
 */
import type { ChildPhoto } from '@/child/saving/childPhoto';
import { initialsOf } from '@/common/utils/childNames';
import { splitName } from '@/common/utils/text';
import { Touchable } from '@/components/button/Touchable';
import { ChildAvatar } from '@/components/child/ChildAvatar';

type Props = { img: ChildPhoto; onPress: () => void; name: string };

export function ChildProfilePic({ img, onPress, name }: Props) {
  return (
    <Touchable onPress={onPress} accessibilityLabel="Change the photo" style={{ alignSelf: 'center' }}>
      <ChildAvatar picture={img.path} initials={initialsOf(splitName(name.trim()), '')} size={100} />
    </Touchable>
  );
}
