/*
 * Shows the page for writing a post and keeps everything entered in `chirpDraft`, not in the
 * component. Each field writes its change there, and `useLive` brings the new draft back for
 * display. From the draft, the post is either published at once or handed to the page that
 * schedules it. Cancelling sets the draft to null.
 */
import { handleOf } from '../../../common/accounts';
import { isBlank } from '../../../core/blank';
import { open, pickImage } from '../../../core/page';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { PlayerPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { WritingField } from '../pieces/writing-field';
import { WritingHeader } from '../pieces/writing-header';
import css from './compose.module.css';
import { ComposeTools } from './compose-tools';
import { chirpDraft, NEW_CHIRP } from './draft';
import { publishXPost } from './publish';
import { TopicPicker } from './topic-picker';
import { topics } from './topics';

/**
 * Picking takes time, so the wait goes through `chirpDraft.forThisOne`. Without a picture the
 * draft stays as it is, including one attached earlier.
 */
async function attach(): Promise<void> {
  const picture = await chirpDraft.forThisOne(pickImage({ shape: '4:5' }));
  if (picture) chirpDraft.change({ picture });
}

/** Where the player writes a post. */
export function Composer() {
  // Without a draft the page shows the values of `NEW_CHIRP`.
  const draft = useLive(chirpDraft) ?? NEW_CHIRP;
  const { text, picture, tag: chosen } = draft;
  // A link to the composer may name a song that isn't out. Then no topic is chosen.
  const tag = topics().some((topic) => topic.tag === chosen) ? chosen : '';
  // Publishing and scheduling get the checked `tag`, while the topic picker gets the draft's own
  // `chosen`. Passing `chosen` on would publish a post under a topic that isn't offered.
  return (
    <ChirpPage>
      <WritingHeader
        icon="feather"
        title="New Chirp"
        canPost={!isBlank(text)}
        onPost={() => publishXPost({ text, tag, picture })}
        onCancel={() => chirpDraft.set(null)}
      />
      <div class={css.body}>
        <PlayerPicture size={42} />
        <div class={css.column}>
          <p class="truncate font-[700] text-ink-2">@{handleOf(state.name)}</p>
          <WritingField
            id="x-compose-input"
            label="Your Chirp"
            placeholder="What's happening?!"
            // Together with its picture, the text is still in view above the keyboard.
            rows={picture ? 2 : undefined}
            value={text}
            onChange={(text) => chirpDraft.change({ text })}
          />
          {picture && (
            <div class={css.preview}>
              <img src={picture} alt="Attached" />
              <button
                type="button"
                aria-label="Remove picture"
                onClick={() => chirpDraft.change({ picture: null })}
              >
                <Icon name="xmark" />
              </button>
            </div>
          )}
          <LettersLeft text={text} />
        </div>
      </div>
      <TopicPicker tag={chosen} onChoose={(tag) => chirpDraft.change({ tag })} />
      <div class={css.later}>
        <button type="button" onClick={() => open('cvtOpenChirpSchedule', { text, tag, picture })}>
          <ChirpIcon name="calendar" size={17} /> {inSense('Schedule', 'a post')}
        </button>
      </div>
      <ComposeTools onPhoto={attach} />
    </ChirpPage>
  );
}

/**
 * Affects only the counter. The post button asks just for text that isn't blank.
 */
const ADVISED = 280;

/** Shows how many letters remain of a good length. Longer posts are allowed. */
function LettersLeft({ text }: { text: string }) {
  // Counts UTF-16 units, so many emoji take two or more.
  const used = text.length;
  const left = ADVISED - used;
  // The look changes at 221 letters, when 59 remain, and again at 261, when 19 remain. At 300 the
  // number reads -20, while the bar stays full because its share is capped at 1.
  const look = left < 20 ? css.over : left < 60 ? css.near : '';
  return (
    <div class={`${css.letters} ${look}`}>
      <i style={{ '--used': Math.min(1, used / ADVISED) }} />
      <span>{left}</span>
    </div>
  );
}
