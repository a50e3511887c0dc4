import { createSignal } from './signal';
import { closeWindow, coverWindow, finishClosing, openWindow, openWindows, type WindowContent } from './windowQueue';

const open = (request: Partial<Parameters<typeof openWindow>[0]> = {}) =>
  openWindow({
    content: createSignal<WindowContent>({ children: null }),
    isCovered: false,
    onGone: () => {},
    ...request,
  });
const shown = () => openWindows.get().flatMap(({ id, isShown }) => (isShown ? [id] : []));

afterEach(() => openWindows.set([]));

test('a window that is uncovered waits for the one that came up meanwhile, and brings its inner window back', () => {
  const sheet = open();
  const inner = open({ parentId: sheet });
  const news = open();
  expect(shown()).toEqual([sheet, inner]);

  coverWindow(sheet, true);
  expect(shown()).toEqual([news]);
  coverWindow(sheet, false);
  expect(shown()).toEqual([news]);

  closeWindow(news);
  finishClosing(news);
  expect(shown()).toEqual([sheet, inner]);
});

test('a window that closes out of sight goes without fading, and is reported once', () => {
  const onGone = jest.fn();
  const sheet = open({ onGone });
  closeWindow(sheet);
  coverWindow(sheet, true);
  expect(openWindows.get()).toEqual([]);
  finishClosing(sheet);
  expect(onGone).toHaveBeenCalledTimes(1);
});

test('an urgent window waits for no other', () => {
  const ids = [open(), open({ isUrgent: true })];
  expect(shown()).toEqual(ids);
});
