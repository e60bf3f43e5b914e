import { call, type MethodName, ref } from "../../engine";
import { SidebarPopup } from "../../game/UIPrefabs/SidebarPopup";
import { icon } from "../kit/icons";
import { panel, ticket } from "../kit/ui";
import { thing } from "../scene/thing";
import { button, round, text } from "./parts";
import { popup } from "./popupShell";

const press = (method: MethodName<SidebarPopup>) => call("", SidebarPopup, method);
const SIZE = { width: 380, height: 110, size: 44 };

const steps = (words: string) => text("steps", words, { width: 500, height: 190, size: 36, wrap: true });

/** How to keep the game in WeChat's list. */
const guide = thing("zhuo_mian3", panel(620, 720))
	.hidden()
	.holding(
		thing("phone", icon("mobile-phone", 150)).at(0, 210),
		steps("点右上角“···”，选择“添加到我的小程序”，再回到游戏领取奖励").at(0, 30),
		thing("prize", ticket(90)).at(0, -110),
		button("wxGetBtn", "领取奖励", press("onClickGet"), SIZE).at(0, -230).hidden(),
		round("closeBtn", "close", press("onClickClose"), 84, "primary").at(296, 350),
	);

export default popup(
	"SidebarPopup",
	SidebarPopup,
	{
		title: "入口奖励",
		settings: { jumpBtn: ref("jumpBtn"), getBtn: ref("getBtn"), wxGetBtn: ref("wxGetBtn") },
		beside: [guide],
	},
	thing("prize", ticket(200)).at(0, 140),
	steps("每天从侧边栏进入游戏，送一张关卡体验卷").at(0, -40),
	button("jumpBtn", "进入侧边栏", press("onClickJump"), SIZE).at(0, -220),
	button("getBtn", "领取奖励", press("onClickGet"), { ...SIZE, look: "green" }).at(0, -220),
);
