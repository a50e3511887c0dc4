import type { SandboxModule } from '../frame/module';
import { refusal, success } from '../frame/replies';

export const profiles = {
  endpoints: {
    'GET /v2/mobile/profile/profile': ({ sandbox, fields, userOrGuest, say }) => {
      const asker = userOrGuest();
      const account = sandbox.accounts.byId(fields.integer('id'));
      if (!account) throw refusal(say('The user was not found', 'Пользователь не найден'));
      const isOwn = account === asker;
      const info = {
        id: account.id,
        name: account.name,
        email: isOwn ? account.email : undefined,
        online: isOwn,
        updated: [0, isOwn ? 0 : 5, 0, 0],
        created: [10, 0, 0, 40, 2],
        language: [{ code: 'EN', name: 'English' }],
        canceled_orders_count: 0,
      };
      return success({ user: { info } });
    },
  },
} satisfies SandboxModule;
