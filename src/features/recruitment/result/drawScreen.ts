/** What was drawn: an artist, one whom the player has already, half of a contract, or a thing. */
export type Card = 'new' | 'owned' | 'part' | 'item';

/** What a cell shows so far. */
export type Face = 'hidden' | 'artist' | 'item';

export type Stage =
  /** The hall appears, with a ticket before its doors. */
  | 'entrance'
  /** The player tears the ticket. */
  | 'ticket'
  | 'torn'
  /** Somebody comes: his colour can be seen, not yet his face. */
  | 'pose'
  /** The artist stands in the light. */
  | 'reveal'
  /** The cells are shown, and turned one by one. */
  | 'turning'
  | 'end';

type Step = 'wait' | 'turn' | 'reveal' | 'flip' | 'next';

export interface DrawScreen {
  readonly cards: readonly Card[];
  readonly faces: readonly Face[];
  readonly stage: Stage;
  /** The card that is turned, -1 before the first. */
  readonly current: number;
  readonly canSkip: boolean;
  /** Whether a tap ends the reveal. */
  readonly isTappable?: boolean;
  /** What comes by itself, and when. */
  readonly alarm?: { readonly at: number; readonly step: Step };
}

export type DrawEvent =
  | { type: 'time' }
  /** On the hall before the cards, on the artist in the light, on the cells, or on the button that skips. */
  | { type: 'tap'; on: 'hall' | 'reveal' | 'cells' | 'skip' }
  /** The shine over an artist has passed. */
  | { type: 'shone'; card: number }
  | { type: 'flipped'; card: number };

export type Effect =
  | { do: 'wait' }
  | { do: 'tear' }
  | { do: 'pose'; card: number }
  | { do: 'reveal'; card: number; isAtOnce: boolean }
  | { do: 'flip'; card: number }
  /** An artist whom the player has turns into parts of his contract. */
  | { do: 'convert'; card: number }
  /** A cell stands as it will stay; one that was passed over still moves. */
  | { do: 'settle'; card: number; face: Face; isMoving: boolean }
  | { do: 'end' };

export type Reaction = readonly [DrawScreen, readonly Effect[]];

const TIMES = { entrance: 1500, tear: 1000, pose: 4500, reveal: 3000, turn: 300 } as const;

export const begin = (cards: readonly Card[], canSkip: boolean, now: number): DrawScreen => ({
  cards,
  canSkip,
  faces: cards.map(() => 'hidden'),
  stage: 'entrance',
  current: -1,
  alarm: { at: now + TIMES.entrance, step: 'wait' },
});

/** What becomes of the screen, and what is to be done, when something happens at a time in milliseconds. */
export function react(state: DrawScreen, event: DrawEvent, now: number): Reaction {
  switch (event.type) {
    case 'time':
      return state.alarm && state.alarm.at <= now ? onAlarm(state, state.alarm.step, now) : [state, []];
    case 'tap':
      return onTap(state, event.on, now);
    case 'shone':
      return state.stage === 'reveal' && state.current === event.card ? flip(state, now) : [state, []];
    case 'flipped':
      return convert(state, event.card);
  }
}

function onAlarm(state: DrawScreen, step: Step, now: number): Reaction {
  switch (step) {
    case 'wait':
      return state.cards.length === 0
        ? end(state)
        : [{ ...state, stage: 'ticket', alarm: undefined }, [{ do: 'wait' }]];
    case 'turn':
      return turn(state, now);
    case 'reveal':
      return reveal(state, state.current, now, false);
    case 'flip':
      return flip(state, now);
    case 'next':
      return state.current + 1 < state.cards.length
        ? [{ ...state, alarm: { at: now + TIMES.turn, step: 'turn' } }, []]
        : end(state);
  }
}

function onTap(state: DrawScreen, on: 'hall' | 'reveal' | 'cells' | 'skip', now: number): Reaction {
  const { stage } = state;
  if (on === 'skip') {
    if (stage === 'end' || !state.canSkip) return [state, []];
    return stage === 'pose' ? reveal(state, state.current, now, true) : skip(state, now);
  }
  if (on === 'hall' && stage === 'ticket')
    return [{ ...state, stage: 'torn', alarm: { at: now + TIMES.tear, step: 'turn' } }, [{ do: 'tear' }]];
  if (on === 'hall' && stage === 'pose') return reveal(state, state.current, now, true);
  if (on === 'reveal' && stage === 'reveal' && state.isTappable) return flip(state, now);
  if (on === 'cells' && stage === 'turning') return skip(state, now);
  if (on === 'cells' && stage === 'end') return settle(state);
  return [state, []];
}

function turn(state: DrawScreen, now: number): Reaction {
  const current = state.current + 1;
  const next = { ...state, current };
  if (state.cards[current] === 'item') return flip(next, now);
  const alarm = { at: now + TIMES.pose, step: 'reveal' } as const;
  return [{ ...next, stage: 'pose', alarm }, [{ do: 'pose', card: current }]];
}

function reveal(state: DrawScreen, card: number, now: number, isAtOnce: boolean): Reaction {
  const kind = state.cards[card];
  const isNew = kind === 'new';
  const shown: DrawScreen = {
    ...state,
    stage: 'reveal',
    current: card,
    canSkip: card + 1 < state.cards.length,
    isTappable: isNew || (isAtOnce && kind === 'part'),
    // Whoever is new stays until the player has seen him.
    alarm: isNew ? undefined : { at: now + TIMES.reveal, step: 'flip' },
  };
  return [shown, [{ do: 'reveal', card, isAtOnce }]];
}

const changed = ({ faces }: DrawScreen, card: number, face: Face): readonly Face[] =>
  faces.map((old, i) => (i === card ? face : old));

/** Turns the cell of the current card. */
function flip(state: DrawScreen, now: number): Reaction {
  const { cards, current } = state;
  const face = cards[current] === 'item' ? 'item' : 'artist';
  return [
    {
      ...state,
      stage: 'turning',
      faces: changed(state, current, face),
      alarm: { at: now + TIMES.turn, step: 'next' },
    },
    [{ do: 'flip', card: current }],
  ];
}

function convert(state: DrawScreen, card: number): Reaction {
  if (state.cards[card] !== 'owned' || state.faces[card] !== 'artist') return [state, []];
  return [{ ...state, faces: changed(state, card, 'item') }, [{ do: 'convert', card }]];
}

const isArtist = (card: Card) => card === 'new' || card === 'owned';

/** Goes on to the next artist, and shows on the way what else was drawn. */
function skip(state: DrawScreen, now: number): Reaction {
  const { cards, current } = state;
  const found = cards.findIndex((card, i) => i > current && isArtist(card));
  const last = found < 0 ? cards.length : found;
  const isPassed = (i: number) => i > current && i < last;
  const faces = state.faces.map((face, i) => (isPassed(i) ? 'item' : face));
  const effects = cards.flatMap((_, card): Effect[] =>
    isPassed(card) ? [{ do: 'settle', card, face: 'item', isMoving: true }] : [],
  );
  const passed = { ...state, faces };
  const [next, more] = found < 0 ? end({ ...passed, current: last }) : reveal(passed, found, now, true);
  return [next, [...effects, ...more]];
}

/** The face that a card ends with. */
const lastFace = (card: Card, face: Face): Face => {
  if (card === 'owned' || card === 'item') return 'item';
  return card === 'new' || face === 'hidden' ? 'artist' : face;
};

/** Shows every cell as it will stay. One that still turns does so to its end, unless the player is in a hurry. */
function settle(state: DrawScreen, turning = -1): Reaction {
  const faces = state.cards.map((card, i) =>
    i === turning ? state.faces[i] : lastFace(card, state.faces[i]),
  );
  const effects = faces.flatMap((face, card): Effect[] =>
    face === state.faces[card] ? [] : [{ do: 'settle', card, face, isMoving: false }],
  );
  return [{ ...state, faces }, effects];
}

function end(state: DrawScreen): Reaction {
  const [settled, effects] = settle(state, state.current);
  return [{ ...settled, stage: 'end', canSkip: false, alarm: undefined }, [...effects, { do: 'end' }]];
}
