/*
 * Lets the player edit a draft of their profile and hands it over when they tap Save. The draft is
 * copied from the state once, when the editor opens, and typing or choosing a picture changes just
 * this copy. The bio is kept apart from the other fields and merged in on each draw, so the form
 * and the save both work with the merged draft.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { open, pickImage } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { goBack } from '../../../shell/router/path';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { useTyped } from '../../../ui/use-typed';
import { ChirpPage } from '../pieces/chirp-page';
import { WritingHeader } from '../pieces/writing-header';
import { type ProfileDraft, profileDraft, saveChirpProfile } from './edit-profile';
import css from './editor.module.css';

/**
 * The pictures are left out because they come from the image picker and can be null, which an
 * input can't show as its value.
 */
type TextField = Exclude<keyof ProfileDraft, 'banner' | 'picture'>;
const idOf = (field: TextField): string => `chirp-edit-${field}`;

/** Where the player edits their profile. Changes that aren't saved are lost when they leave. */
export function ProfileEditor() {
  // The function itself is passed, not its result, so the state is read on the first draw and
  // later redraws keep what was typed. The bio in here stays as it was at the start.
  const [others, setDraft] = useState(profileDraft);
  const bio = useTyped({ text: others.bio });
  const draft = { ...others, bio: bio.text };
  // Builds on the latest draft and not on the one of this draw. A picture can arrive long after
  // the picker was opened, and text typed in the meantime would be lost otherwise.
  const change = (changes: Partial<ProfileDraft>) => setDraft((before) => ({ ...before, ...changes }));
  // The props that a text input shares with the others. The bio spreads them too, but sets its own
  // onInput afterwards, which replaces this one.
  const field = (name: TextField) => ({
    id: idOf(name),
    dir: 'auto' as const,
    value: draft[name],
    onInput: ({ currentTarget }: { currentTarget: { value: string } }) =>
      change({ [name]: currentTarget.value }),
  });
  // Null in the draft means unchanged, so the preview shows the stored banner until another is
  // chosen.
  const banner = draft.banner ?? state.chirpBanner;
  const chooseBanner = async () => {
    const chosen = await pickImage({ shape: '16:9' });
    // Without a chosen image the draft stays as it is, including a banner picked before.
    if (chosen) change({ banner: chosen });
  };
  const choosePicture = async () => {
    const chosen = await pickImage({ shape: '4:5' });
    if (chosen) change({ picture: chosen });
  };
  const goToStudio = () => {
    goBack();
    open('renderChirpCreatorStudio');
  };
  return (
    <ChirpPage>
      <WritingHeader title="Edit profile" action="Save" onPost={() => saveChirpProfile(draft)} />
      <div class={css.form}>
        <button type="button" aria-label="Change banner" class={css.banner} onClick={chooseBanner}>
          {banner && <img src={banner} alt="" />}
          <Icon name="camera" />
        </button>
        <button type="button" aria-label="Change picture" class={css.face} onClick={choosePicture}>
          <Avatar
            name={getPlayerPlatformName()}
            picture={draft.picture ?? getPlayerPlatformAvatar()}
            size={84}
          />
          <Icon name="camera" />
        </button>
        <Field of="name" label="Name">
          <input type="text" maxLength={50} autocomplete="off" {...field('name')} />
        </Field>
        <Field of="bio" label="Bio">
          <textarea
            {...field('bio')}
            rows={3}
            maxLength={160}
            placeholder="Add a bio to your profile"
            onInput={({ currentTarget }) => bio.change({ text: currentTarget.value })}
          />
        </Field>
        <Field of="location" label="Location">
          <input type="text" maxLength={50} placeholder="Add your location" {...field('location')} />
        </Field>
        <Field of="link" label="Website">
          <input type="url" maxLength={150} placeholder="Add your website" {...field('link')} />
        </Field>
        <Field of="birthDate" label="Birth date">
          <span class={`${css.date} ${draft.birthDate ? '' : css.unset}`}>
            <input type="date" {...field('birthDate')} />
            <span aria-hidden="true" class={css.hint}>
              Add your birth date
            </span>
          </span>
        </Field>
        <button type="button" class={css.studio} onClick={goToStudio}>
          Creator studio <span aria-hidden="true">›</span>
        </button>
      </div>
    </ChirpPage>
  );
}

/**
 * The label and the input find each other through idOf, so "of" has to name the same field as the
 * props spread on the input.
 */
const Field = ({ of, label, children }: { of: TextField; label: string; children: ComponentChildren }) => (
  <div class={css.field}>
    <label for={idOf(of)}>{label}</label>
    {children}
  </div>
);
