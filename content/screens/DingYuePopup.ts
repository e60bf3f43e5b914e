import { call, Label, ref } from "../../engine";
import { DingYuePopup } from "../../game/scripts/screens/DingYuePopup";
import { icon } from "../kit/icons";
import { thing } from "../scene/thing";
import { button, text } from "./parts";
import { popup } from "./popupShell";

export default popup(
	"DingYuePopup",
	DingYuePopup,
	{
		title: "消息提醒",
		height: 620,
		settings: { label: ref("dingYue/label", Label), dingYueBtn: ref("dingYue") },
	},
	thing("bell", icon("bell", 150)).at(0, 110),
	text("words", "新版本更新提醒", { width: 500, size: 42 }).at(0, -30),
	button("dingYue", "点击订阅", call("", DingYuePopup, "clickDingYueBtn"), {
		width: 360,
		height: 110,
		size: 44,
	}).at(0, -170),
);
