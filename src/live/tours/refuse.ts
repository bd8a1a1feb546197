import { Refusal } from '../../core/refusal';

/** The rules of touring say what stands in the way. What was asked for is known to whoever asked: see `titled`. */
export function refuse(message: string): never {
  throw new Refusal('On tour', message);
}

/** What is refused in there reaches the player under this title: "Cannot book show". */
export function titled<Answer>(title: string, action: () => Answer): Answer {
  try {
    return action();
  } catch (thrown) {
    throw thrown instanceof Refusal ? new Refusal(title, thrown.message) : thrown;
  }
}
