/*
 * Stages a talk in a bathroom between a man whose mouth is full of foam and a woman who has to
 * work out what he means. The pictures are made first, then handed to replyScene with the figures
 * and eight rounds, and its result is merged with the level's row. Each round pairs one garbled
 * sentence with three replies. The rounds, the list of wanted objects and the names got1 to got8
 * run in parallel, so their order has to agree.
 */
import { Level8047 } from "../../game/subLevelCode8/Level8047";
import { breathe, nod, rage, sulk, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bathroom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moods, person } from "../scene/people";
import { listening, talkCounter } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * Inside a picture y counts downwards, as in SVG, while in the scene it counts upwards. The order
 * of the constants matters: wanted reads folded, tube and bun at once, so it would throw if it
 * stood above them.
 */
export default level(Level8047, () => {
	/** All round his mouth, and down his chin. */
	const foam = overHead(
		picture("foam", 150, 210, () => {
			// Each row is x, y and radius. The first ten run clockwise round the mouth from its
			// left corner, the big one of radius 16 fills the middle, and the last two shrink from
			// 9 to 6 as they run down the chin.
			const froth = [
				[50, 148, 10],
				[58, 138, 10],
				[72, 134, 11],
				[88, 134, 11],
				[102, 139, 10],
				[109, 149, 9],
				[100, 160, 11],
				[84, 163, 12],
				[67, 162, 12],
				[56, 157, 9],
				[80, 149, 16],
				[76, 178, 9],
				[79, 191, 6],
			] as const;
			// Three passes, not one: with shadow and bubble drawn together, a later shadow would
			// fall on an earlier white disc and break up the foam. The row 50, 148, 10 gives a
			// shadow at 51, 151 and a pale spot of radius 3 at 53, 151.5.
			return (
				froth.map(([x, y, r]) => disc(x + 1, y + 3, r, "#b9d8ea")).join("") +
				froth.map(([x, y, r]) => disc(x, y, r, "#ffffff")).join("") +
				froth.map(([x, y, r]) => disc(x + r * 0.3, y + r * 0.35, r * 0.3, "#e0f0f8")).join("")
			);
		}),
	);
	/** It foams as well. */
	const brush = picture(
		{ name: "foaming toothbrush", held: grip(0.2, 0.25) },
		100,
		100,
		() =>
			hang(icon("toothbrush", 92), 50, 50) +
			[
				[14, 26, 9],
				[24, 14, 10],
				[34, 8, 7],
				[10, 38, 6],
			]
				.map(([x, y, r]) => disc(x + 1, y + 2, r, "#b9d8ea") + disc(x, y, r, "#ffffff"))
				.join(""),
	);
	/** What stands on the washstand. */
	const sink = picture(
		"sink with a tap",
		250,
		110,
		() =>
			line("M125 78V34Q125 14 106 14Q90 14 90 32", "#93a3b3", 15) +
			line("M122 76V36Q122 18 106 18", "#dbe5ee", 5) +
			box(112, 52, 58, 12, "#93a3b3", 6) +
			oval(125, 88, 122, 21, "#cfdbe4") +
			oval(125, 84, 122, 20, "#ffffff") +
			oval(125, 86, 104, 14, "#b5cad8") +
			oval(125, 90, 84, 9, "#8fd3ea"),
	);
	// The handle comes first, so that the body hides its two ends, which lie just inside the right
	// edge.
	const mug = picture(
		"mug",
		64,
		74,
		() =>
			line("M48 26Q64 28 60 44Q56 54 46 54", "#e8864f", 8) +
			shape("M6 8H50L46 72H10z", "#f59a62") +
			oval(28, 8, 22, 6, "#ffd0ab") +
			line("M14 34H43", "#fff3e4", 7),
	);
	// The halves overlap by 6, from y 36 to 42, so no gap shows at the fold. The white stripe
	// comes last because it crosses both.
	const folded = picture(
		"folded towel",
		92,
		70,
		() =>
			box(2, 36, 88, 30, "#ff9db8", 12) + box(2, 6, 88, 36, "#ffc2d2", 14) + box(60, 6, 10, 60, "#ffffff"),
	);
	// It stands on its cap: the body narrows downwards from 54 to 38, and the cap begins at 78,
	// where the body ends.
	const tube = picture(
		"toothpaste",
		70,
		100,
		() =>
			shape("M8 4H62L54 78H16z", "#6cc4f5") +
			box(20, 78, 30, 18, "#ffffff", 5) +
			box(18, 30, 34, 20, "#ffffff", 6),
	);
	// The T in the path mirrors the control point 84, 78 to 12, 78, which keeps the underside
	// symmetrical about x 48. The three creases start from the tip at 48, 10.
	const bun = picture(
		"steamed bun",
		96,
		80,
		() =>
			shape("M4 66Q-2 20 48 10Q98 20 92 66Q84 78 48 78T4 66z", "#fffaf0") +
			line("M48 10Q44 30 30 38M48 10Q50 30 48 42M48 10Q54 28 68 38", "#e5d5bd", 4),
	);
	/** What is seen through the window then. */
	const rain = picture({ name: "rain outside", flat: true }, 146, 146, () =>
		times(2, (i) =>
			at(
				i * 78,
				0,
				box(0, 0, 68, 146, "#8fa9c4") +
					shape("M0 146V122Q34 100 68 118V146z", "#5f9a78") +
					line("M12 50l-6 22M34 62l-6 22M56 46l-6 22M16 92l-6 22M42 100l-6 22M62 84l-6 22", "#e4f3ff", 5) +
					shape("M0 0H68V30Q56 46 40 34Q22 50 0 32z", "#5d7189"),
			),
		),
	);
	/** What he has wanted, one thing for each question, and where it comes onto the washstand. */
	const wanted = [
		[folded, -312, -186],
		[icon("ice", 84), -240, -206],
		[tube, -150, -184],
		[icon("soap", 84), -62, -208],
		[flat(icon("t-shirt", 104)), 28, -186],
		[icon("lotion-bottle", 96), 104, -204],
		[bun, 218, -206],
		[icon("red-heart", 88), 314, -188],
	] as const;

	// Things further down the list stand in front. The index names the wanted object: i = 2 makes
	// got3, the toothpaste, which the third round is about, so a new round needs its entry at the
	// same index. Their anchor is the middle of the lower edge, so y says where they stand. The
	// look "rinsed" names hat and holds as undefined on purpose: an empty object would say nothing
	// about the foam and the brush.
	return {
		row: {
			configId: 8047,
			levelName: "满嘴泡沫",
			title: "他满嘴泡沫！\n听听他到底在说什么",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8047, {
			place: bathroom({ without: ["toilet", "basin"] }),
			things: [
				motto("言多必湿", "wood", 24),
				thing("rain", rain).at(0, 408).hidden(),
				nearer(
					person(
						"nan1",
						"man",
						{ clothes: "towel", hat: foam, holds: brush },
						{
							idle1: breathe,
							say1: talk({ face: "straining" }),
							...listening,
							nods: nod({ length: 0.9 }),
							rages: rage,
						},
						{ rinsed: { hat: undefined, holds: undefined }, ...moods("angry") },
					)
						.at(-204, -215)
						.scaled(1.25),
					1.12,
				),
				nearer(
					person(
						"nv1",
						"woman-red-hair",
						{ clothes: "robe", top: "pink", trim: "white" },
						{ idle1: breathe, say: talk, sulks: sulk },
					)
						.at(208, -215)
						.scaled(1.25),
					1.12,
				),
				talkCounter("#5fb0c4", [sink, -190], [mug, -20]),
				wanted.map(([look, x, y], i) =>
					thing(`got${i + 1}`, look)
						.anchor(0.5, 0)
						.at(x, y)
						.hidden(),
				),
				thing("broken", icon("broken-heart", 88)).at(212, -156).hidden(),
			],
			voices: { nan1: "man", nv1: "woman" },
			asks: "nan1",
			replies: "nv1",
			rounds: [
				{
					ask: "咕噜……帮我拿一下猫巾！",
					replies: [
						["毛巾？给你", "毛巾？给你。别往上面吐！"],
						["猫来了", "猫来了！它说它不想洗澡。"],
						["猫没有围巾", "咱家的猫，哪来的围巾？"],
					],
					smile: "猫松了口气",
				},
				{
					ask: "这个水太胖了！",
					replies: [
						["你更胖", "水都没嫌你胖，你还嫌它！"],
						["让它少喝点", "让它少喝点水！……咦？"],
						["太烫？加点凉的", "太烫了？我给你加点凉的。"],
					],
					smile: "水也减减肥",
				},
				{
					ask: "牙膏没有鸟！",
					replies: [
						["鸟飞走了", "鸟飞走了，牙膏还在呀。"],
						["没有了？开支新的", "没有了？我去开支新的！"],
						["本来就没有鸟", "牙膏里本来就没有鸟！"],
					],
					smile: "鸟早飞走了",
				},
				{
					ask: "糟了，肥猪掉地上了！",
					replies: [
						["别踩，我捡肥皂", "肥皂掉了？别踩！我来捡。"],
						["你自己爬起来", "你自己爬起来，我抱不动！"],
						["今晚吃红烧肉", "太好了！今晚吃红烧肉！"],
					],
					smile: "猪也吓一跳",
				},
				{
					ask: "外面下鱼了！快去！",
					replies: [
						["拿桶去接", "我去拿桶！清蒸还是红烧？"],
						["记得刮鱼鳞", "让它们先把鱼鳞刮了再下！"],
						["下雨？收衣服", "下雨了？我的衣服还在外面！"],
					],
					smile: "鱼汤没戏了",
				},
				{
					ask: "我的头好羊，好羊啊！",
					replies: [
						["咩——", "咩——！我也会学羊。"],
						["头痒？洗洗头", "头痒？给你洗发水，三天没洗了吧！"],
						["养几只？", "好养就多养几只，还能剪毛。"],
					],
					smile: "羊咩了一声",
				},
				{
					ask: "早饭，我要吃抱子！",
					replies: [
						["包子？在锅里", "包子？锅里热着呢，肉馅的！"],
						["豹子跑得快", "豹子？你追得上它吗？"],
						["来，抱一个", "早饭不吃，先抱一个？"],
					],
					smile: "孩子别怕",
				},
				{
					ask: "老婆，我……挨你！",
					replies: [
						["我也爱你", "讨厌！满嘴泡沫……我也爱你！"],
						["谁打你了？", "你挨谁打了？我去找他！"],
						["我不矮", "我不矮！我还穿着拖鞋呢！"],
					],
					smile: "翻译满分",
				},
			],
			lines: {
				33: ["nan1", "咕噜咕噜！你怎么一句都听不懂！"],
				34: ["nan1", "呸！我说，我挨着你了，往那边让让。"],
				35: ["nv1", "……包子没有了。"],
			},
		}),
	};
});
