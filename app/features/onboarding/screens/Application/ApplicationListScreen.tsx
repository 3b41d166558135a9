import { ScrollView, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { ApplicationInfo } from '#/features/onboarding/state/applicationAnswers';
import { useApplicationList } from '#/features/onboarding/state/useApplicationList';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { applicationListStyles } from './application.styles';

const { Common, Onboarding } = StringConst;

/** The applications that were last loaded. */
export function ApplicationListScreen() {
  const { styles } = useTheme(applicationListStyles);
  const { applicationList, onSelect, deleteRecord, onShowDeletePopup, onConfirmDelete, onClose } =
    useApplicationList();
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Onboarding.myApplications} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {applicationList.map((application) => (
          <ApplicationRecord
            key={application.appId}
            application={application}
            onSelect={() => onSelect(application)}
            onShowDeletePopup={() => onShowDeletePopup(application)}
          />
        ))}
      </ScrollView>
      <CustomPopup
        visible={!!deleteRecord}
        title={Common.delete}
        message={Common.deleteCommonMessage}
        positiveLabel={Common.yes}
        onPositivePress={onConfirmDelete}
        negativeLabel={Common.cancel}
        onClose={onClose}
      />
    </View>
  );
}

interface ApplicationRecordProps {
  application: ApplicationInfo;
  onSelect: () => unknown;
  onShowDeletePopup: () => void;
}

function ApplicationRecord({ application, onSelect, onShowDeletePopup }: ApplicationRecordProps) {
  const { styles } = useTheme(applicationListStyles);
  const { appUid, appStatus, formName, updatedAt } = application;
  return (
    <PressableOpacity role="button" onPress={onSelect} style={styles.card}>
      <View style={styles.row}>
        <CustomText variant="boldL" style={styles.name}>
          {formName}
        </CustomText>
        <CustomText
          role="button"
          aria-label={`${Common.delete} ${appUid}`}
          variant="semiBoldM"
          style={styles.delete}
          onPress={onShowDeletePopup}
        >
          {Common.delete}
        </CustomText>
      </View>
      <View style={styles.row}>
        <CustomText style={styles.number}>{appUid}</CustomText>
        <CustomText>{appStatus}</CustomText>
      </View>
      <View>
        <CustomText variant="regularS">Updated</CustomText>
        <CustomText variant="semiBoldL">{updatedAt}</CustomText>
      </View>
    </PressableOpacity>
  );
}
