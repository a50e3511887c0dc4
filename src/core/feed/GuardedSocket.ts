const isWhole = (line: string): boolean => {
  try {
    return line.startsWith('{') && Boolean(JSON.parse(line));
  } catch {
    return false;
  }
};

/** A web socket that passes on only whole JSON lines: the feed's library throws at a damaged one. */
export class GuardedSocket {
  onopen?: () => void;
  onerror?: (event: unknown) => void;
  onclose?: (event: unknown) => void;
  onmessage?: (event: { data: string }) => void;

  private readonly socket: WebSocket;

  /** `mayReceive` is asked at each frame, of which the service sends one every half minute at least. */
  constructor(mayReceive: () => boolean, address: string) {
    this.socket = new WebSocket(address);
    this.socket.onopen = () => this.onopen?.();
    this.socket.onerror = (event) => this.onerror?.(event);
    this.socket.onclose = (event) => this.onclose?.(event);
    this.socket.onmessage = (event) => {
      if (!mayReceive()) return;
      const data = String(event.data).split('\n').filter(isWhole).join('\n');
      if (data) this.onmessage?.({ data });
    };
  }

  send(data: string): void {
    this.socket.send(data);
  }

  close(): void {
    this.socket.close();
  }
}
