import { call, Label, type MethodName, ref } from "../../engine";
import { PrivacyPopup } from "../../game/scripts/screens/PrivacyPopup";
import { button, scrolling, text } from "./parts";
import { popup } from "./popupShell";

const press = (method: MethodName<PrivacyPopup>) => call("", PrivacyPopup, method);
const VIEW = { width: 560, height: 720 };

const policy = text("label_huawei", "", {
	width: VIEW.width,
	size: 28,
	wrap: true,
	grow: true,
	shrink: false,
	align: "left",
});
const scroll = scrolling("scollview", VIEW.width, VIEW.height, policy.anchor(0.5, 1).at(0, VIEW.height / 2));

export default popup(
	"PrivacyPopup",
	PrivacyPopup,
	{
		title: "隐私政策",
		width: 680,
		height: 1060,
		closes: false,
		settings: {
			agreeBtn: ref("agree"),
			unAgreeBtn: ref("unAgree"),
			confirmBtn: ref("confirm"),
			bg: ref("veil/dark"),
			policyLabel: ref(policy, Label),
		},
	},
	scroll.at(0, 30),
	button("unAgree", "不同意", press("clickUnAgreeBtn"), { width: 250, height: 104, look: "secondary" }).at(
		-145,
		-420,
	),
	button("agree", "同意", press("clickAgreeBtn"), { width: 250, height: 104 }).at(145, -420),
	button("confirm", "确定", press("clickConfirmBtn"), { width: 300, height: 104 }).at(0, -420),
);
