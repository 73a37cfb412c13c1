/**
 * Gives X-Plane's refusals a type of their own, so that a caller can show the message as it stands
 * and branch on `kind` instead of the wording. The static methods hold the fixed sentences, while
 * the constructor takes those built from details.
 */
type XPlaneApiErrorKind = 'forbidden' | 'too-old' | 'no-flight' | 'protocol';

/** X-Plane is listening but will not serve. The message is a sentence for the player. */
export class XPlaneApiError extends Error {
  override readonly name = 'XPlaneApiError';
  readonly kind: XPlaneApiErrorKind;

  constructor(kind: XPlaneApiErrorKind, message: string) {
    super(message);
    this.kind = kind;
  }

  static forbidden(): XPlaneApiError {
    return new XPlaneApiError(
      'forbidden',
      'X-Plane is refusing connections. Allow incoming traffic under Settings > Network in X-Plane.',
    );
  }

  static tooOld(): XPlaneApiError {
    return new XPlaneApiError('too-old', 'X-Plane 12.1.1 or newer is needed.');
  }

  static noFlight(): XPlaneApiError {
    return new XPlaneApiError('no-flight', 'X-Plane is running, but no flight is loaded yet.');
  }

  static noAnswer(): XPlaneApiError {
    return new XPlaneApiError('protocol', 'X-Plane did not answer in time.');
  }
}
