/*
 * Lets the player set what the cover story says: its headline, the tone of the interview and the
 * project it is about. Each control writes its one field with `changeDraft`. The headline may stay
 * empty, and the project may be null, which stands for a talk about the artist.
 */
import { isGone } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { GrowingField } from '../../../ui/growing-field';
import { type CoverDraft, changeDraft, headlineOf, TONES } from '../draft';
import css from '../magazine.module.css';
import { Choices } from './choices';

export function StoryPanel({ cover }: { cover: CoverDraft }) {
  // Projects that are gone cannot be chosen. If none is left, the whole choice is hidden, since
  // "Yourself" would be the only option.
  const projects = state.projects.filter((project) => !isGone(project));
  const { headline, tone, projectId } = cover;
  // The placeholder asks `headlineOf` for a draft with an empty headline, so it shows just what
  // the cover prints if nothing is typed. For an artist called Nova that is "Nova cover story".
  return (
    <>
      <p class="label mb-1.5">{inSense('Headline', 'of a story')}</p>
      <GrowingField
        id="mag-headline"
        label={inSense('Headline', 'of a story')}
        placeholder={headlineOf({ ...cover, headline: '' })}
        longest={140}
        value={headline}
        onChange={(text) => changeDraft({ headline: text })}
        class={`mb-4 ${css.field}`}
      />
      <Choices
        label={inSense('Interview', 'its tone')}
        names={TONES}
        chosen={tone}
        onChoose={(name) => changeDraft({ tone: name })}
      />
      {projects.length > 0 && (
        <fieldset class="min-w-0">
          <legend class="label mb-1.5">Talk about</legend>
          <div class="side-scroll">
            <Chip isOn={projectId === null} onClick={() => changeDraft({ projectId: null })}>
              Yourself
            </Chip>
            {projects.map(({ id, title }) => (
              <Chip key={id} isOn={id === projectId} onClick={() => changeDraft({ projectId: id })}>
                {title}
              </Chip>
            ))}
          </div>
          <p class="small mt-1.5">A cover story raises the hype of the project it's about.</p>
        </fieldset>
      )}
    </>
  );
}
