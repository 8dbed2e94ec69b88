const mock = jest.requireActual('@gorhom/bottom-sheet/mock');

/** A sheet that closes when it is told to: `jest.mock('@gorhom/bottom-sheet', () => jest.requireActual(…))`. */
class BottomSheet extends mock.default {
  close() {
    this.props.onClose();
  }
}

module.exports = { ...mock, __esModule: true, default: BottomSheet };
