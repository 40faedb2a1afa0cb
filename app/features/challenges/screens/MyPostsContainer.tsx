/*
 * Shows the posts of one user in a challenge, and `isFriend` decides whether they are someone
 * else's or the user's own. Only one's own posts offer a change of photo and the card that leads
 * to a new post. Changes are sent as actions with a callback: a removal takes the row out of the
 * loaded list, while a changed photo reloads it.
 */
import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { usePhotoPicker } from '@/components/fields/use-photo-picker';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { List } from '@/components/lists/List';
import { shapes } from '@/components/loading/shapes';
import { Caption } from '@/components/text/Typography';
import { useList, useRecord } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { setToaster } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import {
  removeMyPostList,
  requestChallengeDetails,
  requestMyPostList,
  requestToChangeImage,
  uploadImage,
} from '../actions';
import { ChallengePostItem } from '../components/ChallengePostItem';
import { isGoodPhoto } from '../post-photo';
import { navigateToChallengeNewPost } from '../routes';
import type { ChallengePost } from '../types';
import { useOwnIdentity } from '../use-own-identity';

export default function MyPostsContainer({ route }: ScreenProps<'MyPostsContainer'>) {
  const { id, type, isFriend, userID, friendName = '' } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  const pickPhoto = usePhotoPicker();
  const ownId = useOwnIdentity().id;
  const userId = isFriend ? userID : ownId;
  // While no user id is known, `false` is passed in place of the query, so the posts aren't asked
  // for with an empty id.
  const { editRows, ...posts } = useList(requestMyPostList, !!userId && { id, userId });
  // Taken out for the callbacks below. `posts` is a new object on every render, so depending on it
  // would renew them each time.
  const { onReload } = posts;
  // The challenge may have ended since the screen was opened.
  const challenge = useRecord(
    requestChallengeDetails,
    !isFriend && { id, inBackground: true },
  ).value;
  // A loaded status wins over the route: 'over' gives true even if the screen was opened with
  // `ended` false. Without a status, as for a friend's posts, the route decides.
  const ended = challenge?.status ? challenge.status === 'over' : route.params.ended;

  // Works in three steps: choose a photo, upload it, then attach the new id to the post. Without a
  // file it ends quietly, and an unsuitable photo is refused before anything is sent.
  const changePhoto = useCallback(
    async (postId: string) => {
      const file = await pickPhoto();
      if (!file) return;
      if (!isGoodPhoto(file)) {
        dispatch(setToaster({ title: t('challenge.upload_image_err'), type: 'FAIL' }));
        return;
      }
      // The upload saga calls this with no id when it failed. It handles the error itself, so
      // there is nothing to do here but stop. With an id, the post is changed and the list
      // reloaded after that.
      const callback = (imageId?: string) => {
        if (!imageId) return;
        dispatch(requestToChangeImage({ id: postId, data: { imageId }, callback: onReload }));
      };
      dispatch(uploadImage({ file, isAwaited: true, callback }));
    },
    [t, dispatch, pickPhoto, onReload],
  );
  const remove = useCallback(
    (postId: string) => {
      // Filters the rows it is given when the answer arrives, not those on the screen at the time
      // of the press.
      const callback = () => editRows((rows) => rows.filter((row) => row.id !== postId));
      dispatch(removeMyPostList({ id: postId, callback }));
    },
    [dispatch, editRows],
  );
  const renderPost = useCallback(
    (post: ChallengePost) => (
      <ChallengePostItem
        {...{ post, type, ended }}
        onChangePhoto={isFriend ? undefined : () => changePhoto(post.id)}
        onRemove={() => remove(post.id)}
      />
    ),
    [type, ended, isFriend, changePhoto, remove],
  );

  const color = ended ? Colors.TEXT_ASH : Colors.PRIMARY_COLOR;
  return (
    <Screen
      title={
        isFriend ? t('challenge.friends_post', { value: friendName }) : t('challenge.my_post_title')
      }
    >
      <List
        {...posts}
        renderRow={renderPost}
        placeholder={shapes.page}
        header={
          isFriend ? undefined : (
            <Card
              disabled={ended}
              style={styles.create}
              onPress={() => navigateToChallengeNewPost({ id, type })}
            >
              <Caption weight="bold" color={color}>
                {t('challenge.create_post')}
              </Caption>
              <Image
                source={Images.icons.general.ic_plus_circle}
                style={[styles.plus, { tintColor: color }]}
              />
            </Card>
          )
        }
        emptyPicture={Images.illustration.challenge.empty}
        emptyTitle={t('challenge.post_null')}
        emptyText={t('challenge.post_null_des')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  create: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  plus: { width: 24, height: 24, resizeMode: 'contain' },
});
