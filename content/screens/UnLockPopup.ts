import { call, Label, Layout, ref } from "../../engine";
import { UnLockPopup } from "../../game/scripts/screens/UnLockPopup";
import { countPill, lockBadge, onBright, ticket, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { hostRewards } from "./hostRewards";
import { button, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const SIZE = { width: 400, height: 110, size: 44 };
const film = videoSign("ad").at(-140, 4);
const tickets = text("count", "", { width: 50, size: 32, color: ui.accent }).at(24, 4);
const badge = thing("ticket", countPill(124, 62))
	.at(-126, 4)
	.holding(thing("icon", ticket(46)).at(-26, 4), tickets);
const one = button("btn1", "提前体验", call("", UnLockPopup, "clickTiQianBtn"), {
	...SIZE,
	sign: film,
}).holding(badge);
const videos = text("count", "(0/3)", { width: 84, size: 34, ...onBright }).at(140, 4);
const all = button("btn2", "全部解锁", call("", UnLockPopup, "clickAllBtn"), {
	...SIZE,
	look: "green",
}).holding(videoSign("ad").at(-140, 4), videos);

export default popup(
	"UnLockPopup",
	UnLockPopup,
	{
		title: "关卡未解锁",
		height: 800,
		settings: {
			adTagNode: ref(film),
			tiYanCountLabel: ref(tickets, Label),
			countLabel: ref(videos, Label),
			btn1: ref(one),
			btn2: ref(all),
			...hostRewards.settings,
		},
	},
	thing("lock", lockBadge(120)).at(0, 200),
	new Thing("buttons")
		.at(0, -40)
		.with(Layout, { kind: "column", spacingY: 30, grow: true })
		.holding(one, all),
	text("tipText", "注：卸载APP、退出/切换APP账号、清除后台缓存将会导致数据丢失,请避免此类危险操作", {
		width: 520,
		height: 110,
		size: 26,
		wrap: true,
		color: "#8a5a34",
	}).at(0, -270),
	hostRewards.nodes(UnLockPopup, 250, 170),
);
