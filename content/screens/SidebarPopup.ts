import { call, type MethodName, ref } from "../../engine";
import { SidebarPopup } from "../../game/UIPrefabs/SidebarPopup";
import { icon } from "../kit/icons";
import { ticket } from "../kit/ui";
import { thing } from "../scene/thing";
import { button, text } from "./parts";
import { plate, popup } from "./popupShell";

const press = (method: MethodName<SidebarPopup>) => call("", SidebarPopup, method);
const title = "入口奖励";
const SIZE = { width: 380, height: 110, size: 44 };

const steps = (words: string) => text("steps", words, { width: 500, height: 190, size: 36, wrap: true });

/** How to keep the game in WeChat's list. */
const guide = plate(
	"zhuo_mian3",
	SidebarPopup,
	{ title },
	thing("phone", icon("mobile-phone", 130)).at(0, 160),
	steps("点右上角“···”，\n选择“添加到我的小程序”，\n再回来领一张关卡体验卷").at(0, -30),
	button("wxGetBtn", "领取奖励", press("onClickGet"), { ...SIZE, look: "green" })
		.at(0, -220)
		.hidden(),
).hidden();

export default popup(
	"SidebarPopup",
	SidebarPopup,
	{
		title,
		settings: { jumpBtn: ref("jumpBtn"), getBtn: ref("getBtn"), wxGetBtn: ref("wxGetBtn") },
		beside: [guide],
	},
	thing("prize", ticket(200)).at(0, 140),
	steps("每天从侧边栏进入游戏，\n送一张关卡体验卷").at(0, -40),
	button("jumpBtn", "进入侧边栏", press("onClickJump"), SIZE).at(0, -220),
	button("getBtn", "领取奖励", press("onClickGet"), { ...SIZE, look: "green" }).at(0, -220),
);
