/*
 * Shows the description and keywords stored with the album, or nothing at all if the player left
 * them empty.
 */
import { inSense } from '../../i18n/in-language';
import { Section } from '../../ui/section';
import type { SectionProps } from './section-props';

/** The concept that the player wrote when creating the album. */
export function AlbumStory({ album: { albumMeta } }: SectionProps) {
  const { description, mood, era, concept } = albumMeta;
  // Drops empty entries, so that no stray dots appear between the facts.
  const facts = [mood, era, concept].filter(Boolean);
  // Either part is enough for the section to appear.
  if (!description && facts.length === 0) return null;
  return (
    <Section label={inSense('Story', 'told')} title="About this project">
      <div dir="auto" class="card break-words">
        {facts.length > 0 && <p class="font-[640]">{facts.join(' · ')}</p>}
        {description && (
          <p dir="auto" class="mt-1 whitespace-pre-line text-[14px] text-ink-2">
            {description}
          </p>
        )}
      </div>
    </Section>
  );
}
