import { BUSINESS_TYPES, type BusinessKind } from '../../data/business-kinds.data';
import { Icon } from '../../ui/icon';

interface BusinessPictureProps {
  kind: BusinessKind;
  class: string;
}

/** What the business looks like. Kinds that only older careers know have an icon. */
export const BusinessPicture = ({ kind, class: classes }: BusinessPictureProps) =>
  BUSINESS_TYPES.includes(kind) ? (
    <img
      src={`assets/businesses/${kind.id}.svg`}
      alt=""
      draggable={false}
      class={`object-cover ${classes}`}
    />
  ) : (
    <span class={`grid place-items-center bg-riser text-[22px] ${classes}`} style={{ color: kind.colour }}>
      <Icon name={kind.icon} />
    </span>
  );
