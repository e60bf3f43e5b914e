import {
	Align,
	BatchItem,
	Button,
	type ComponentSpec,
	call,
	EditBox,
	Label,
	Layout,
	Mask,
	type MethodName,
	type NodeSpec,
	ref,
	ScrollView,
	use,
} from "../../engine";
import { PAGE } from "../../game/scripts/data/levelPage";
import { CirculationPageView } from "../../game/scripts/screens/CirculationPageView";
import { KeFuBtn } from "../../game/scripts/screens/KeFuBtn";
import { pageItem } from "../../game/scripts/screens/pageItem";
import { SelectUI } from "../../game/scripts/screens/SelectUI";
import { type IconName, icon } from "../kit/icons";
import {
	countPill,
	DROP,
	onBright,
	pageArrow,
	panel,
	pill,
	rays,
	roundButton,
	tab,
	ticket,
	ui,
} from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { anywhere } from "./anywhere";
import { marker } from "./badge";
import { otherGame } from "./otherGames";
import { button, pinned, round, text } from "./parts";
import { veil } from "./popupShell";
import { ITEM, selectItemScene, tags } from "./selectItem";

const press = (method: MethodName<SelectUI>) => call("", SelectUI, method);

// ---- pages

const GAP = 14;
const SIDE = (750 - 2 * ITEM.width - GAP) / 2;
const PAGES = { width: 750, height: 3 * ITEM.height + 2 * GAP };
/** Two cards in a row. */
const rows = (grow: boolean, side = SIDE): ComponentSpec =>
	use(Layout, { kind: "grid", grow, spacingX: GAP, spacingY: GAP, paddingLeft: side, paddingRight: side });

/** Three rows fill the place of a page; more of them are smaller. */
const FIT = Math.min(1, 3 / Math.ceil(PAGE / 2));
const page = new Thing("pageItem")
	.size(PAGES.width / FIT, PAGES.height / FIT)
	.scaled(FIT)
	.carrying(rows(false, SIDE + (PAGES.width / FIT - PAGES.width) / 2))
	.with(pageItem);
const ring = new Thing("content").size(PAGES.width, PAGES.height);
const pages = new Thing("pageView")
	.size(PAGES.width, PAGES.height)
	.with(CirculationPageView, { content: ref(ring) })
	.holding(ring);

const found = new Thing("content")
	.size(PAGES.width, 0)
	.anchor(0.5, 1)
	.at(0, PAGES.height / 2)
	.carrying(rows(true));
const hitsView = new Thing("view").size(PAGES.width, PAGES.height).with(Mask).holding(found);
found.with(BatchItem, { culling: ref(hitsView) });
const hits = new Thing("TempItem")
	.size(PAGES.width, PAGES.height)
	.with(ScrollView, { content: ref(found), horizontal: false })
	.holding(hitsView)
	.hidden();

// ---- top

const tickets = text("count", "0", { width: 56, size: 36, color: ui.accent }).at(28, DROP / 2);

const TABS_AT = -8;

/** A button that leads to a list; in its place the tab that names the list on show, while the other one can be pressed. */
function listTab(name: string, words: string, method: MethodName<SelectUI>, x: number): NodeSpec[] {
	const chosen = thing(`${name}On`, tab(304, 88, true)).holding(
		text(`${name}Shown`, words, { width: 250, size: 42, ...onBright }).at(0, DROP / 2),
	);
	return [
		chosen.at(x, TABS_AT),
		button(`${name}Btn`, words, press(method), { width: 304, height: 88, look: "secondary", size: 42 }).at(
			x,
			TABS_AT,
		),
	];
}

const WHAT = "关卡id或关卡名";
const query = text("text", WHAT, { width: 330, height: 50, size: 32, align: "left" }).at(24, DROP / 2);
const search = thing("searchBtn", pill(450, 80, "secondary"))
	.with(EditBox, {
		label: ref(query, Label),
		placeholder: WHAT,
		endHandlers: [press("search")],
	})
	.holding(thing("glass", icon("magnifying-glass-tilted-left", 42)).at(-180, DROP / 2), query);

// ---- buttons with a picture

/** A round button with an icon and its name beneath; a red dot marks it as waiting for the player. */
function sign(name: string, picture: IconName, words: string, method: MethodName<SelectUI>): Thing {
	return thing(name, roundButton(88))
		.with(Button, { handlers: [press(method)] })
		.holding(
			thing("icon", icon(picture, 52)).at(0, 8),
			text("name", words, { width: 110, size: 24, outline: { color: 0xffffff, width: 5 } }).at(0, -42),
			marker().at(36, 36).hidden(),
		);
}

// ---- what only some hosts show

const ENTRY = { width: 270, height: 88, look: "secondary", size: 32 } as const;

const hostMenu = group(
	"menuBg",
	thing("fold", panel(330, 740)).holding(
		sign("guanzhu", "red-heart", "关注", "showWXQRCode").at(-70, 270),
		sign("dingYue", "envelope", "订阅", "clickDingYueBtn").at(70, 270),
		sign("shiwan", "video-game", "更多精彩", "clickShiWanBtn").at(-70, 140),
		sign("addShortcut", "mobile-phone", "添加桌面", "showWXAddShortcutBtnNode").at(70, 140),
		new Thing("entries")
			.with(Layout, { kind: "column", grow: true, spacingY: 8 })
			.holding(
				button("kefu", "联系客服", call("kefu", KeFuBtn, "clickKeFuBtn"), ENTRY).with(KeFuBtn),
				button("yszc", "隐私政策", press("clickYszcBtnNode"), ENTRY),
				button("yhxy", "用户协议", press("clickYhxyBtnNode"), ENTRY),
				button("zhuxiao", "注销", press("clickZhuxiaoBtnNode"), ENTRY),
			)
			.at(0, -129),
	),
	group(
		"QRCodeMask",
		veil(),
		thing("WXQRCode", panel(620, 460)).holding(
			text("words", "截图扫码,关注公众导领取兑换码，免广告", {
				width: 520,
				height: 200,
				size: 40,
				wrap: true,
			}).at(0, 50),
			text("close", "点击任意位置关闭", { width: 520, size: 30, color: "#8a5a34" }).at(0, -140),
		),
		anywhere("anywhere", press("hideWXQRCode")),
	)
		.fillsScreen()
		.with(Align, { fill: true })
		.hidden(),
).hidden();

/** What stands beside the search on one host: its side bar's reward, and more to play. */
function besideSearch(name: string, reward: string, more: string): Thing {
	return group(
		name,
		sign(reward, "wrapped-gift", "奖励", "clickRewardBtn").at(-305, 0).hidden(),
		sign(more, "joystick", "更多关卡", "showBytedanceMoreGameBtnNode").at(305, 0),
	).hidden();
}

const wechat = besideSearch("WXUI", "rewardWX", "moreGameWX").holding(otherGame().at(305, -130));
const douyin = besideSearch("bytedanceUI", "rewardTT", "moreGameTT");

// ---- the screen

export default new Thing("SelectUI")
	.fillsScreen()
	.with(SelectUI, {
		pageView: ref(pages, CirculationPageView),
		pageItem: page,
		selectItem: selectItemScene,
		leftBtnNode: ref("left"),
		rightBtnNode: ref("right"),
		pageLabel: ref("pageLabel", Label),
		allLockBtnNode: ref("allLock"),
		newBtnNode: ref("newBtn"),
		moreBtnNode: ref("moreBtn"),
		newTab: ref("newShown", Label),
		moreTab: ref("moreShown", Label),
		SelectPageView: ref("SelectPageView"),
		TempItem: ref(hits),
		searchBtn: ref(search, EditBox),
		closeSearchBtn: ref("closeSearch"),
		LevelExperienceNode: ref(tickets, Label),
		tagSpriteFrames: tags,
		menu: ref("menu"),
		menuBg: ref(hostMenu),
		guanzhuBtnNode: ref("guanzhu"),
		rewardBtnNode: [ref("rewardTT"), ref("rewardWX")],
		dingYueBtnNode: ref("dingYue"),
		addShortcutBtnNode: ref("toDesktop"),
		clubButton: ref("club"),
		shiwanBtnNode: ref("shiwan"),
		WXUI: ref(wechat),
		bytedanceUI: ref(douyin),
		redeemBtnNode: ref("redeem"),
		signUI: ref("sign"),
		hostPages: ref("hostPages"),
		menuHostPages: [ref("yszc"), ref("yhxy")],
		moreGameWXUI: ref("moreGameWX"),
		bytedanceMoreGameBtn: ref("moreGameTT"),
		btnGdjc: ref("gdjc"),
	})
	.holding(
		thing("background", rays()).with(Align, { fill: true }),
		new Thing("SelectPageView").size(PAGES.width, PAGES.height).at(0, -52).holding(pages),
		hits.at(0, -52),
		pinned(
			new Thing("top").size(750, 280).holding(
				round("back", "back", press("clickBackBtn"), 84).at(-309, 84),
				text("title", "选择关卡", {
					width: 300,
					size: 62,
					color: "#a8561f",
					outline: { color: 0xffffff, width: 9 },
				}).at(0, 88),
				thing("ticket", countPill(138, 72))
					.at(290, 84)
					.holding(thing("icon", ticket(48)).at(-30, DROP / 2), tickets),
				round("menu", "gear", press("showMenu"), 84)
					.holding(marker().at(34, 34).hidden())
					.at(309, 84)
					.hidden(),
				new Thing("club").size(84, 84).at(205, 84),
				// Where there is no menu, its corner is free.
				group(
					"hostPages",
					sign("privacy", "shield", "隐私政策", "clickYszcBtnNode").at(-54, 0),
					sign("agreement", "scroll", "用户协议", "clickYhxyBtnNode").at(54, 0),
				)
					.scaled(0.92)
					.at(262, 95),
				listTab("new", "最新关卡", "clickNewBtn", -164),
				listTab("more", "主编推荐", "clickMoreBtn", 164),
				group(
					"searching",
					search,
					round("closeSearch", "close", press("closeEditBox"), 80).at(275, 0).hidden(),
					wechat,
					douyin,
					sign("toDesktop", "mobile-phone", "添加桌面", "clickAddShortcutBtnNode").at(-305, 0).hidden(),
				).at(0, -104),
			),
			{ top: 0 },
		),
		pinned(
			new Thing("bottom").size(750, 150).holding(
				sign("sign", "calendar", "签到", "showSignInBtnNode").at(-309, 6),
				thing("left", pageArrow("left", 96))
					.with(Button, { handlers: [press("clickLeftBtn")] })
					.at(-170, 0),
				text("pageLabel", "", { width: 210, size: 50, color: "#a8561f" }),
				thing("right", pageArrow("right", 96))
					.with(Button, { handlers: [press("clickRightBtn")] })
					.at(170, 0),
				sign("allLock", "unlocked", "全部解锁", "clickUnLockBtn").at(309, 6),
				sign("redeem", "ticket", "兑换码", "showRedeemView").at(309, 130).hidden(),
				sign("gdjc", "star", "更多精彩", "clickGdjcBtnNode").at(-309, 130).hidden(),
			),
			{ bottom: 10 },
		),
		hostMenu.at(190, 200),
	);
