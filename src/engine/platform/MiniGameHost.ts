export interface ModalOptions {
  title: string;
  content: string;
  confirmText: string;
  cancelText: string;
  showCancel: boolean;
  confirm?: () => void;
  cancel?: () => void;
}

/** A messaging platform that runs the game as a small program inside itself. */
export interface MiniGameHost {
  showModal(options: ModalOptions): void;
  getSystemInfo(): { brand: string; model: string; language: string };
  /** Hands an object to the part of the platform that draws the player's friends. */
  postMessage(message: object): void;
}

/** The platform around the game; a browser and the native shell are none. */
export const miniGame: { host: MiniGameHost | undefined } = { host: undefined };
