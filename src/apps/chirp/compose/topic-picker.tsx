/*
 * Draws the list of topics for a post and reports the chosen tag to its parent, which owns the
 * value. At first the list holds just the current topic; the rest follows when the page is idle.
 */
import { useEffect, useMemo, useState } from 'preact/hooks';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { whenPageIsIdle } from '../../../platform/idle';
import { Icon } from '../../../ui/icon';
import css from './compose.module.css';
import { topics } from './topics';

interface TopicPickerProps {
  tag: string;
  onChoose: (tag: string) => void;
}

export function TopicPicker({ tag, onChoose }: TopicPickerProps) {
  // A veteran has a thousand songs as topics. They are only added after the composer has opened, and aren't drawn again
  // while the player types.
  const [isThere, setThere] = useState(false);
  // Runs once after the first render. What `whenPageIsIdle` returns serves as the effect's
  // cleanup.
  useEffect(() => whenPageIsIdle(() => setThere(true), 1_000), []);
  // `tag` is left out of the dependencies on purpose: it matters only for the short first list,
  // and the full one contains each topic whatever is chosen.
  const options = useMemo(
    () =>
      topics()
        .filter((topic) => isThere || topic.tag === tag)
        .map((topic, place) => (
          <option key={place} value={topic.tag}>
            {topic.title ? `🎵 ${drawn`Promote: ${topic.title}`}` : inLanguage(topic.label)}
          </option>
        )),
    [isThere],
  );
  // A tag that no topic has gets a hidden option, so that the select still has an option for its
  // value.
  return (
    <label class={css.topic}>
      <Icon name="tag" />
      <select
        id="x-compose-tag"
        aria-label="What it's about"
        value={tag}
        onChange={({ currentTarget }) => onChoose(currentTarget.value)}
      >
        {!topics().some((topic) => topic.tag === tag) && <option value={tag} hidden />}
        {options}
      </select>
      <Icon name="chevron-down" />
    </label>
  );
}
