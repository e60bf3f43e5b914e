import { Align, Button, call, Label, type MethodName, ref } from "../../engine";
import { CollectUI } from "../../game/UIPrefabs/CollectUI";
import { type IconName, icon } from "../kit/icons";
import { card, countPill, DROP, rays, ticket, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { pinned, round, text } from "./parts";

const GAP = 14;
const SMALL = { width: 328, height: 256 };

/** A list of levels: its name and what one may expect of it. */
function list(place: number, title: string, signs: IconName[], method: MethodName<CollectUI>): Thing {
	const isWide = place === 0;
	const { width, height } = { ...SMALL, ...(isWide && { width: 2 * SMALL.width + GAP }) };
	const column = place % 2 ? -1 : 1;
	const x = isWide ? 0 : (column * (SMALL.width + GAP)) / 2;
	const y = 1.5 * (SMALL.height + GAP) - Math.ceil(place / 2) * (SMALL.height + GAP);
	return thing(`type_${place + 1}`, card(width, height, { ground: ui.cards[place % ui.cards.length] }))
		.at(x, y)
		.with(Button, { handlers: [call("", CollectUI, method)], pressScale: 0.96 })
		.holding(
			signs.map((name, i) => thing(name, icon(name, 132)).at((i - (signs.length - 1) / 2) * 158, 35)),
			text("title", title, { width: width - 40, height: 56, size: 40 }).at(0, -height / 2 + 44),
		);
}

const tickets = text("count", "", { width: 60, size: 34, color: ui.accent }).at(72, DROP / 2);

export default new Thing("CollectUI")
	.size(750, 1334)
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
					.at(240, -70)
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
			.at(0, -60)
			.holding(
				list(0, "最新关卡", ["sparkles", "clapper-board", "party-popper"], "getNewLevelList"),
				list(1, "主编推荐", ["trophy"], "getAnchorLevelList"),
				list(2, "音乐连线", ["musical-notes"], "getLigatureLevelList"),
				list(3, "对话选择", ["speech-balloon"], "getDialogueLevelList"),
				list(4, "变身改造", ["lipstick"], "getMorphLevelList"),
				list(5, "绝处逢生", ["parachute"], "getVASTLevelList"),
				list(6, "八十年代", ["radio"], "get80LevelList"),
			),
	);
