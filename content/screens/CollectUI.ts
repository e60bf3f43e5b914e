import { Align, Button, call, Label, type MethodName, ref } from "../../engine";
import { CollectUI } from "../../game/UIPrefabs/CollectUI";
import { card, countPill, DROP, rays, ticket, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { levelPicture } from "./levelPicture";
import { pinned, round, text } from "./parts";
import { ITEM, NAME_AT, WINDOW_AT } from "./selectItem";

const GAP = 14;

/** A list of levels: its name, and a scene or two out of it. */
function list(place: number, title: string, levels: number[], method: MethodName<CollectUI>): Thing {
	const width = levels.length * ITEM.width + (levels.length - 1) * GAP;
	const row = Math.ceil(place / 2);
	const x = place === 0 ? 0 : ((place % 2 ? -1 : 1) * (ITEM.width + GAP)) / 2;
	return thing(`type_${place + 1}`, card(width, ITEM.height, { ground: ui.white }))
		.at(x, (1.5 - row) * (ITEM.height + GAP))
		.with(Button, { handlers: [call("", CollectUI, method)], pressScale: 0.96 })
		.holding(
			levels.map((id, i) =>
				thing("scene", levelPicture(id)).at((i - (levels.length - 1) / 2) * (ITEM.width + GAP), WINDOW_AT),
			),
			text("title", title, { width: width - 40, height: 56, size: 40 }).at(0, NAME_AT),
		);
}

const tickets = text("count", "", { width: 60, size: 34, color: ui.accent }).at(72, DROP / 2);

export default new Thing("CollectUI")
	.fillsScreen()
	.with(CollectUI, { LevelExperienceNode: ref(tickets, Label) })
	.holding(
		thing("background", rays()).with(Align, { fill: true }),
		pinned(
			new Thing("top").size(750, 150).holding(
				round("btn_back", "back", call("", CollectUI, "clickBackBtn"), 84).at(-309, 0),
				text("title", "今天演什么？", {
					width: 420,
					size: 62,
					color: ui.heading,
					outline: { color: 0xffffff, width: 9 },
				}),
				thing("tip", countPill(230, 66))
					.scaled(0.9)
					.at(240, -55)
					.holding(
						thing("icon", ticket(40)).at(-84, DROP / 2),
						text("words", "关卡体验卷", { width: 96, size: 26 }).at(-8, DROP / 2),
						tickets,
					)
					.hidden(),
			),
			{ top: 14 },
		),
		new Thing("lists")
			.at(0, -74)
			.holding(
				list(0, "最新关卡", [9013, 9012], "getNewLevelList"),
				list(1, "主编推荐", [4119], "getAnchorLevelList"),
				list(2, "音乐连线", [7002], "getLigatureLevelList"),
				list(3, "对话选择", [8020], "getDialogueLevelList"),
				list(4, "变身改造", [4114], "getMorphLevelList"),
				list(5, "绝处逢生", [4290], "getVASTLevelList"),
				list(6, "八十年代", [5018], "get80LevelList"),
			),
	);
