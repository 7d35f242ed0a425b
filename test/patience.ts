import { configure } from '@testing-library/react-native';

// A busy machine may take seconds to load a screen's code.
configure({ asyncUtilTimeout: 10_000 });
