import { useMemo } from 'preact/hooks';
import { Icon } from '../../../ui/icon';
import css from './compose.module.css';
import { topics } from './topics';

interface TopicPickerProps {
  tag: string;
  onChoose: (tag: string) => void;
}

export function TopicPicker({ tag, onChoose }: TopicPickerProps) {
  // A veteran has a thousand songs to talk about, and every letter typed draws the composer.
  const options = useMemo(
    () =>
      topics().map((topic, place) => (
        <option key={place} value={topic.tag}>
          {topic.label}
        </option>
      )),
    [],
  );
  return (
    <label class={css.topic}>
      <Icon name="tag" />
      <select
        id="x-compose-tag"
        aria-label="What it is about"
        value={tag}
        onChange={({ currentTarget }) => onChoose(currentTarget.value)}
      >
        {options}
      </select>
      <Icon name="chevron-down" />
    </label>
  );
}
