type Observer<T> = (value: T) => void;

/** Announces values to its subscribers, in the order in which they subscribed. */
export class EventObserver<T = void> {
  observers: Observer<T>[] = [];

  /** Gives the function that ends the subscription. */
  subscribe = (observer: Observer<T>): (() => void) => {
    this.observers = [...this.observers, observer];
    return () => this.unsubscribe(observer);
  };

  unsubscribe = (observer: Observer<T>): void => {
    this.observers = this.observers.filter((other) => other !== observer);
  };

  broadcast = (value: T): void => {
    for (const observer of this.observers) observer(value);
  };
}
