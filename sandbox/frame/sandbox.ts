import { Accounts } from './accounts';
import { Clock } from './clock';
import { Feed } from './feed';
import { balanceChannelRule, Ledger } from './ledger';
import { Mailbox } from './mailbox';
import type { SandboxModule } from './module';
import { Sessions } from './sessions';
import { Traffic } from './traffic';

/** Everything that the service knows, from one reset to the next. */
export class Sandbox {
  readonly clock = new Clock();
  readonly accounts = new Accounts();
  readonly sessions = new Sessions(this.clock);
  readonly mailbox = new Mailbox(this.clock);
  readonly traffic = new Traffic(this.clock);
  readonly feed: Feed;
  readonly ledger: Ledger;
  isUnderMaintenance = false;
  private lastId = 1000;

  constructor(modules: readonly SandboxModule[], isLive = false) {
    this.feed = new Feed(this, [balanceChannelRule, ...modules.flatMap((module) => module.channels ?? [])]);
    this.ledger = new Ledger(this.feed);
    for (const module of modules) module.seed?.(this);
    if (isLive) for (const module of modules) module.live?.(this);
  }

  /** An id for a new record. Those up to 1000 are free for seeds that want fixed ones. */
  nextId(): number {
    return ++this.lastId;
  }

  stop(): void {
    this.clock.stop();
    this.feed.dropConnections();
  }
}
