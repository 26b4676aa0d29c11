/** What libraries get that ask for React Native as a whole; a whole one would weigh 30 kB more on the first load. */
export {
  ActivityIndicator,
  Image,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
} from 'react-native'
