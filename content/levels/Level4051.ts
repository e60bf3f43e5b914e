/*
 * Builds a city gate where four travellers ask to be let in and one of them is false. A scroll
 * with their portraits lies open at the start; after that the guests are judged with two verdict
 * buttons, helped by their cards and by objects from the tray. A guest's "ready" look shows the
 * proof that was asked for. The guests, cards, items and numbered lines are joined by id, and the
 * imported Level4051 holds the rules.
 */
import { Label } from "../../engine";
import { Level4051 } from "../../game/subLevelCode4/Level4051";
import { adore, cheer, FOLDED_ARMS, portrait, posing, rage, shock, sulk, sweat, walk } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { courtyard } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { house, lantern } from "../kit/things";
import { officialHat } from "../kit/things/court";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { guestCard, verdict } from "../scene/guests";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The whip and the ring serve twice, in the tray and on the guest who receives them, so the player
 * sees the same object in both places. The horse is the ordinary icon with its colours mixed 80
 * per cent towards white; those whose first hex digit is 0 to 4 are left alone, which keeps the
 * mane dark.
 */
export default level(Level4051, () => {
	// The inner oval is 4 higher than the outer one, so the rim is thicker in front: 52 - 39 = 13
	// at the bottom against 13 - 8 = 5 at the top. That makes it look like a ring seen from above.
	const ring = picture(
		"golden ring",
		130,
		60,
		() => oval(65, 30, 62, 22, "#f5b730") + oval(65, 26, 50, 13, "#c98a1c"),
	);
	// The lash starts at (44, 46), where the handle ends, so the two join. The grip numbers place
	// the hand on the handle; redraw the handle elsewhere and they have to change with it.
	const whip = picture(
		{ name: "whip", held: grip(-0.32, 0.3) },
		108,
		92,
		() => line("M14 84L44 46", "#8a5230", 13) + line("M44 46Q70 4 92 24T70 66", "#5a3a2c", 6),
	);
	/** The white horse that has carried the scriptures. */
	const horse = (size: number) =>
		picture("white horse", size, size, () =>
			// Its mane stays dark.
			recolored(markup(icon("horse", size)), (own) => (/^#[0-4]/.test(own) ? own : mix(own, "#ffffff", 0.8))),
		);
	/** The gate of the capital, and what one sees through it. */
	const street = picture(
		"street behind the gate",
		300,
		450,
		() =>
			box(0, 0, 300, 450, "#bfe6f5") +
			hang(house({ style: "chinese", width: 150, height: 250, color: "#f3dfb8" }), 66, 262) +
			hang(house({ style: "chinese", width: 150, height: 250, color: "#f3dfb8" }), 234, 262) +
			shape("M0 385H300V450H0z", "#dcc7a0") +
			shape("M112 385H188L240 450H60z", "#efdfbf") +
			line("M0 96Q150 156 300 96", "#8b5a3c", 4) +
			[60, 150, 240].map((x, i) => hang(lantern(), x, i === 1 ? 160 : 148, 0.34)).join(""),
	);
	// The archway is left open in the wall, so the street, placed before the gate, shows through.
	// The opening is 300 wide, like the street, and their bottoms meet: 190 - 320 and 95 - 225
	// both give -130. The street's top falls at y 190 of this picture, just above the arch at 200.
	// The sine lets the roof lines end at 100 on the sides and 108 in the middle, following the
	// curved eaves.
	const gate = picture(
		"city gate",
		560,
		640,
		() =>
			shape("M30 120H530V640H430V330Q430 200 280 200T130 330V640H30z", "#b98f6e") +
			times(10, (row) =>
				times(10, (i) => {
					// Odd rows move left by 26, half the step of 52, to make a brick bond. This
					// pushes their first brick to 8, outside the wall, which is why x below 34 is
					// skipped; x above 480 is skipped so that no brick passes the right edge at
					// 530.
					const x = 34 + i * 52 - (row % 2) * 26;
					// Row 0 ends at y 172, above the arch, and keeps its bricks across. From row 1
					// on only the pillars get any: even rows keep x 34 and 450, odd rows 60 and
					// 476. Both comparisons are strict, and with 60 or 450 counted as open the
					// pillars would lose bricks.
					const isOpen = row > 0 && x > 60 && x < 450;
					return isOpen || x < 34 || x > 480 ? "" : box(x, 132 + row * 50, 44, 40, "#c39a78", 5);
				}),
			) +
			line("M130 640V330Q130 200 280 200T430 330V640", "#8a5a3c", 18) +
			shape("M139 640V340Q142 292 170 258V612z", "#c8402f") +
			shape("M421 640V340Q418 292 390 258V612z", "#c8402f") +
			times(4, (i) => disc(155, 350 + i * 72, 6, "#f7c548") + disc(405, 350 + i * 72, 6, "#f7c548")) +
			shape("M0 98Q60 84 96 20H464Q500 84 560 98Q280 122 0 98z", "#54808a") +
			times(13, (i) =>
				line(`M${112 + i * 28} 30L${52 + i * 38} ${100 + 8 * Math.sin((i * Math.PI) / 12)}`, "#3f6a75", 5),
			) +
			box(88, 8, 384, 22, "#3c626c", 10) +
			box(186, 92, 188, 84, "#f2c45a", 10) +
			box(194, 100, 172, 68, "#7a2f24", 6),
	);
	// Used on the card of "fish". The scroll draws the same portrait again at 150, so exchange the
	// face in both or the card won't match it.
	const beard = portrait("person-beard", 100);

	/** One side of it still sticks. */
	const LOOSE = picture("beard that comes off", 220, 290, () =>
		at(
			42,
			118,
			shape("M0 0Q12 24 42 26Q70 14 98 28Q128 34 146 0Q156 92 102 108Q52 114 22 74Q2 44 0 0z", "#2b2430") +
				line("M52 46Q72 36 92 48", "#f3b79a", 8) +
				line("M140 22L152 4M146 34L160 20", "#fff3d8", 6),
			1,
			34,
		),
	);

	/** Who is expected: one look at all four, before they come one by one. */
	const unrolled = picture(
		{ name: "scroll with four portraits", tells: true },
		470,
		500,
		() =>
			box(26, 18, 418, 464, "#d9bd86", 4) +
			box(34, 18, 402, 460, "#fff6de", 4) +
			[4, 464].map((y) => box(0, y, 470, 32, "#8a4b2a", 12) + box(30, y + 6, 410, 7, "#b9733f", 3)).join("") +
			[
				portrait("man-bald", 150),
				icon("monkey-face", 150),
				icon("pig-face", 150),
				portrait("person-beard", 150),
			]
				.map((face, i) => hang(face, 135 + (i % 2) * 200, 124 + Math.floor(i / 2) * 212))
				.join(""),
	);

	// The hints stand after the spread, so they would win over any that itemScene returned. They
	// follow the guests in the order of the cards. The whip may go to the rider or to the horse.
	// The scroll item lists its targets as "tangseng card" and so on, so renaming a guest affects
	// those strings too.
	return {
		row: {
			configId: 4051,
			levelName: "取经归来",
			title: "四位取经人回来了！\n真的放行，假的赶走",
			time: 150,
			tipType: "C",
		},
		...itemScene(Level4051, {
			place: courtyard({ only: ["wall"], wall: "#d8c3a5" }),
			// The four guests start hidden at nearly the same spot, as they come one by one.
			// "fish" has two extra looks: in the first the beard hangs loose, in the second the
			// head is a blowfish. The names on the scroll use the grid of its portraits, counted
			// from the middle: the first face is at 135 - 235 = -100 and 250 - 124 = 126, and its
			// name 96 lower, at 30. The scroll is raised by above(1) and isn't hidden, so it
			// covers the scene at the start.
			things: () => [
				thing("", street).at(30, 95),
				thing("", gate)
					.at(30, 190)
					.holding(
						new Thing("").size(150, 60).at(0, 190).tinted(0xffe9a8).with(Label, { text: "长安", size: 50 }),
					),
				person(
					"tangseng",
					"man-bald",
					{ clothes: "robe", top: "orange", trim: "red" },
					{ walk, glad: cheer, angry: rage() },
					{ ready: { holds: whip, holdsIn: "left" } },
				)
					.at(48, -255)
					.scaled(0.94)
					.holding(thing("horse", horse(330)).at(245, 150))
					.hidden(),
				person(
					"monkey",
					"man-bald",
					{ clothes: "robe", top: "yellow", trim: "red", animal: "monkey-face" },
					{ walk, glad: cheer, angry: rage() },
					{
						ready: {
							hat: overHead(picture("golden ring", 240, 240, () => at(34, 4, markup(ring), 1.3))),
						},
					},
				)
					.at(48, -255)
					.scaled(0.94)
					.hidden(),
				person(
					"pig",
					"man-bald",
					{ clothes: "robe", top: "brown", trim: "gold", build: "fat", animal: "pig-face" },
					{ walk, glad: adore, angry: rage() },
					{ ready: { holds: icon("mirror", 140) } },
				)
					.at(108, -255)
					.scaled(0.94)
					.hidden(),
				person(
					"fish",
					"man-beard",
					{ clothes: "robe", top: "navy", hair: "black" },
					{ walk, glad: shock, nervous: sweat, angry: rage() },
					{
						loose: { head: "man", hat: overHead(LOOSE) },
						ready: { head: "man-bald", hat: overHead(icon("blowfish", 290)) },
					},
				)
					.at(48, -255)
					.scaled(0.94)
					.hidden(),
				thing("juan", icon("scroll", 110)).at(312, 96).hidden(),
				...[
					guestCard("tangseng", horse(130), "唐僧，光头", "骑马，要有鞭子"),
					guestCard("monkey", icon("monkey-face", 130), "悟空，会翻跟头", "头上有个金箍"),
					guestCard("pig", icon("pig-face", 130), "八戒，胃口好", "自称最俊，爱照镜子"),
					guestCard("fish", beard, "沙僧，话很少", "大胡子，真的"),
				].map((card) => higher(card, 126)),
				verdict(Level4051, "赶走", "放行"),
				person(
					"shiwei",
					"man",
					{ clothes: "robe", top: "red", trim: "gold", hat: officialHat },
					{
						idle: posing({ ...FOLDED_ARMS, lean: 3, head: -4 }, { watches: "right", face: "cross" }),
						"4051_25": shock(),
					},
				)
					.at(-276, -262)
					.scaled(1.06),
				person("sha", "man-beard", { clothes: "robe", top: "navy", hair: "black" }, { idle: sulk })
					.at(60, -306)
					.scaled(1.02)
					.holding(thing("", icon("luggage", 170)).at(136, 82))
					.hidden(),
				thing("unrolled", unrolled)
					.at(118, 0)
					.above(1)
					.holding(
						["唐僧", "悟空", "八戒", "沙僧"].map((name, i) =>
							words(name, 40, [180, 50], 0x7a2f24).at(-100 + (i % 2) * 200, 30 - Math.floor(i / 2) * 212),
						),
					),
				grabber(),
			],
			tray: { columns: 3, cell: 100, y: -350 },
			speaker: "shiwei",
			items: {
				pibian: {
					look: whip,
					onto: ["tangseng", "horse"],
					says: [["tangseng", "谢施主！马听见鞭子，终于肯走了。"]],
				},
				jingu: { look: ring, says: [["monkey", "戴上头疼，不戴心慌。"]] },
				jingzi: { look: "mirror", says: [["pig", "啧啧，这么俊，是谁呀？是俺！"]] },
				juanzhou: { by: "tap", onto: ["tangseng card", "monkey card", "pig card", "fish card"] },
				juan: { by: "tap" },
				monkey: { by: "tap" },
				fish: { by: "tap" },
			},
			voices: { sha: "man", shiwei: "man", tangseng: "man", monkey: "boy", pig: "oldMan", fish: "monster" },
			lines: {
				31: ["shiwei", "看完了？先把卷轴收好！"],
				1: ["shiwei", "取经队伍今天回来！听说混进一个假的。"],
				10: ["shiwei", "看清卷轴，点一下收好。要赶人，得有证据！"],
				2: ["tangseng", "贫僧回来了！十四年没洗头。"],
				4: ["tangseng", "走了十万八千里，你不让进门？！"],
				22: ["tangseng", "马不走，我怎么进？抬进去吗？"],
				14: ["tangseng", "阿弥陀佛，先找个厕所。"],
				11: ["monkey", "俺老孙回来了！快开门！"],
				6: ["monkey", "赶我？当年天宫都没赶走我！"],
				20: ["monkey", "头上空空的，师父念什么呀？"],
				28: ["monkey", "翻跟头？今天头轻，翻着翻着就飘了！"],
				30: ["monkey", "怎么样？落地多稳！"],
				29: ["monkey", "照吧！俺老孙是真的！"],
				15: ["monkey", "多谢！晚上请你吃桃。"],
				12: ["pig", "饭好了没有？"],
				8: ["pig", "不让进？俺就躺这儿了！"],
				21: ["pig", "没照镜子，俺怎么见人！"],
				16: ["pig", "食堂在哪边？"],
				13: ["fish", "大师兄说得对，二师兄说得对。咕嘟。"],
				18: ["fish", "胡子掉了？！咕嘟……咕嘟……"],
				23: ["fish", "别……别扯，就剩一边粘着了！"],
				27: ["shiwei", "粘着的？光说不算，证据呢？"],
				17: ["fish", "嘿嘿，庆功宴上，我吃双份！"],
				19: ["fish", "凭什么赶我？你有证据吗？咕嘟！"],
				9: ["fish", "我就想蹭顿饭……河里天天吃泥。"],
				26: ["shiwei", "佛祖都伸手了……这回判错啦！"],
				24: ["shiwei", "赶跑了！……那真的沙僧呢？"],
				25: ["sha", "我在后面排队，排了三个小时。"],
			},
		}),
		hints: [
			"收好卷轴，鞭子给骑马的光头，再按“放行”",
			"收好卷轴，金箍给猴子，再按“放行”",
			"收好卷轴，镜子给猪脸的，再按“放行”",
			"收好卷轴，点大胡子两次，再按“赶走”",
		],
	};
});
