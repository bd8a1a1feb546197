import { useEffect, useRef } from 'preact/hooks';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { useTyped } from '../../../ui/use-typed';
import { GreenButton } from '../pieces/buttons';
import look from '../soundify.module.css';
import { goToTab } from '../way';
import css from './artist.module.css';
import { changeArtistName, changeBio, LONGEST_NAME } from './change-profile';
import { ownBio } from './my-page';

export const openSoundifyChangeName = (): void =>
  showModal('Change Name', Editor, {
    note: 'This updates your artist name across the entire game.',
    label: 'Artist name',
    value: state.name,
    longest: LONGEST_NAME,
    save: 'Save Name',
    hasFocus: true,
    onSave: changeArtistName,
  });

/** The editor in the menu, for a short text. Starts empty if the old text was too short to be shown. */
export const openSoundifyChangeBio = (): void =>
  showModal('Edit Bio', Editor, {
    note: 'Write something about yourself. This shows on your Soundify profile.',
    label: 'Bio',
    placeholder: 'Tell your story...',
    value: ownBio(),
    longest: 300,
    save: 'Save Bio',
    hasLines: true,
    onSave(text) {
      changeBio(text);
      showToast('Bio Updated', 'Your Soundify bio has been saved.', 'success');
    },
  });

/** The editor on the page itself, with room for a long text. */
export const openBioEditor = (): void =>
  showModal('Edit Bio', Editor, {
    note: 'Your Soundify bio',
    label: 'Bio',
    placeholder: 'Write something about yourself...',
    value: state.bio ?? '',
    longest: 600,
    save: 'Save',
    hasLines: true,
    onSave: changeBio,
  });

interface EditorProps {
  note: string;
  /** The name of the text field. */
  label: string;
  placeholder?: string;
  value: string;
  /** The longest text, in letters. */
  longest: number;
  /** The name of the button. */
  save: string;
  hasLines?: boolean;
  /** The text can be typed at once. */
  hasFocus?: boolean;
  onSave: (text: string) => void;
}

const FOCUS_MS = 100;

function Editor(props: EditorProps) {
  const { note, label, placeholder, value, longest, save, hasLines, hasFocus, onSave } = props;
  const { text, change } = useTyped({ text: value });
  const Field = hasLines ? 'textarea' : 'input';
  const field = useRef<HTMLElement>(null);
  // By then the card is there, so that the phone shows its keyboard.
  useEffect(() => (hasFocus ? later(FOCUS_MS, () => field.current?.focus()) : undefined), []);
  const finish = () => {
    onSave(text);
    closeModal();
    goToTab('home');
  };
  return (
    <div class={look.look}>
      <p class="text-[14px]">{note}</p>
      <Field
        ref={field as never}
        dir="auto"
        aria-label={label}
        placeholder={placeholder}
        maxLength={longest}
        rows={hasLines ? 6 : undefined}
        autocomplete="off"
        class={css.field}
        value={text}
        onInput={({ currentTarget }) => change({ text: currentTarget.value })}
      />
      <p class="mt-1 mb-4 text-right text-[12px] text-ink-3">
        {text.length}/{longest}
      </p>
      <GreenButton onClick={finish}>{save}</GreenButton>
    </div>
  );
}
