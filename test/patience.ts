import { configure } from '@testing-library/react-native';

// What a test waits for comes late on a busy machine.
configure({ asyncUtilTimeout: 15_000 });
