import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { handleOf } from '../../../common/accounts';
import { open, pickImage, showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ChirpIcon } from '../app/chirp-icon';
import { ChirpPage } from '../app/chirp-page';
import { PlayerPicture } from '../app/player-picture';
import { WritingField } from '../app/writing-field';
import { WritingHeader } from '../app/writing-header';
import css from './compose.module.css';
import { LettersLeft } from './letters-left';
import { publishXPost } from './publish';
import { topics } from './topics';

/** Where the player writes a post. What is not posted or scheduled is gone when they leave. */
export function Composer({ tag: firstTag = '', text: firstText = '' }: { tag?: string; text?: string }) {
  const [text, setText] = useState(firstText);
  const [tag, setTag] = useState(firstTag);
  const [picture, setPicture] = useState<string | null>(null);
  const attach = async () => {
    const chosen = await pickImage({ shape: '4:5' });
    if (chosen) setPicture(chosen);
  };
  return (
    <ChirpPage>
      <WritingHeader
        title="New Chirp"
        canPost={text.trim() !== ''}
        onPost={() => publishXPost({ text, tag, picture })}
      />
      <div class={css.body}>
        <PlayerPicture size={42} />
        <div class="min-w-0">
          <p class={css.handle}>@{handleOf(state.name)}</p>
          <WritingField
            id="x-compose-input"
            label="Your Chirp"
            placeholder="What's happening?!"
            value={text}
            onChange={setText}
          />
          {picture && (
            <div class={css.preview}>
              <img src={picture} alt="Attached" />
              <button type="button" aria-label="Remove picture" onClick={() => setPicture(null)}>
                <Icon name="xmark" />
              </button>
            </div>
          )}
          <LettersLeft text={text} />
        </div>
      </div>
      <label class={css.topic}>
        <Icon name="tag" />
        <select
          id="x-compose-tag"
          aria-label="What it is about"
          value={tag}
          onChange={({ currentTarget }) => setTag(currentTarget.value)}
        >
          {topics().map((topic) => (
            <option key={topic.tag} value={topic.tag}>
              {topic.label}
            </option>
          ))}
        </select>
        <Icon name="chevron-down" />
      </label>
      <div class={css.later}>
        <button type="button" onClick={() => open('cvtOpenChirpSchedule', { text, tag })}>
          <ChirpIcon name="calendar" size={17} /> Schedule
        </button>
      </div>
      <div class={css.tools}>
        <Tool label="Photo" onClick={attach}>
          <Icon name="far fa-image" />
        </Tool>
        <Tool label="GIF" onClick={() => showToast('GIF', 'Coming soon', 'info')}>
          <b>GIF</b>
        </Tool>
        <Tool label="Poll" onClick={() => open('openChirpPollComposer')}>
          <Icon name="square-poll-horizontal" />
        </Tool>
        <Tool label="Location" onClick={() => showToast('Location', 'Coming soon', 'info')}>
          <ChirpIcon name="location" size={21} />
        </Tool>
        <button
          type="button"
          class={css.audience}
          onClick={() => showToast('Audience', 'Everyone can see this', 'info')}
        >
          <Icon name="earth-americas" /> Everyone
        </button>
      </div>
    </ChirpPage>
  );
}

interface ToolProps {
  label: string;
  onClick: () => void;
  children: ComponentChildren;
}

const Tool = ({ label, onClick, children }: ToolProps) => (
  <button type="button" aria-label={label} class={css.tool} onClick={onClick}>
    {children}
  </button>
);
