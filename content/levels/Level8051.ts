/*
 * Builds a palace scene in which an emperor asks seven riddles and a minister answers from three
 * buttons. Pictures and motions are made first, then handed to replyScene together with the
 * rounds, voices and spoken lines. Question and button numbers tie the parts together: a wrong
 * reply picks a motion in which the green minister holds out a silly object, while six right
 * answers have a hidden picture waiting on the floor. The seventh riddle breaks the pattern, as no
 * button solves it and the hint asks for a tap on that minister, so that he knocks his head on the
 * floor.
 */
import type { Picture } from "../../engine";
import { Level8051 } from "../../game/subLevelCode8/Level8051";
import { byHandle } from "../kit/byHandle";
import {
	breathe,
	faint,
	give,
	type HeadName,
	type Look,
	laugh,
	type Motions,
	motion,
	portrait,
	posing,
	rage,
	shiver,
	talk,
	through,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { box, disc, line, markup, oval, faint as pale, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { emperorHat, officialHat, throne } from "../kit/things/court";
import { level } from "../level";
import { moods, person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { thing } from "../scene/thing";

/**
 * A key such as "1_2" means the second button of the first question. The right replies have no key
 * here: 1_1, 2_3, 3_1, 4_2, 5_1 and 6_3. Question 7 has all three keys, because none of its
 * buttons is the solution. If replies are reordered in the rounds, these keys must move with them,
 * or he holds out an object that doesn't fit his words.
 */
export default level(Level8051, () => {
	/** What he presents with each wrong reply, by question and button. */
	const presents: Readonly<Record<string, Picture>> = {
		"1_2": icon("socks", 120),
		"1_3": icon("sponge", 110),
		"2_1": icon("fish", 120),
		"2_2": icon("tropical-fish", 120),
		"3_2": icon("money-with-wings", 120),
		"3_3": icon("bowl-with-spoon", 110),
		"4_1": icon("tiger", 130),
		"4_3": portrait("old-woman", 130),
		"5_2": icon("dragon", 130),
		"5_3": icon("bed", 130),
		"6_1": icon("egg", 100),
		"6_2": icon("sauropod", 130),
		"7_1": icon("garlic", 110),
		"7_2": icon("rock", 110),
		"7_3": portrait("man-bald", 130),
	};

	// Later shapes lie over earlier ones. The rocks end at x 62 and 118 at their inner edges, and
	// the water spans 58 to 122, so it overlaps each by 4 and no gap shows. The foam comes last
	// and reaches up to y 139, which hides the water's lower end at 158.
	const fall = picture(
		"waterfall",
		180,
		170,
		() =>
			shape("M0 164L8 50Q30 8 62 22V164zM180 164L172 34Q150 0 118 22V164z", "#76806f") +
			shape("M4 62Q10 6 66 22L60 44zM176 48Q168 -4 114 22L122 44z", "#5fae55") +
			box(58, 18, 64, 140, "#6cc4f5", 12) +
			line("M74 30V140M90 24V146M106 30V140", "#e8f9ff", 7) +
			oval(90, 154, 74, 15, "#c9f0ff"),
	);
	// The stick is drawn after the body and its knob after the stick, so the disc at 76, 42 hides
	// the stick's end at 76, 44. Drawn the other way round, the stick would run across the knob.
	const woodenFish = picture(
		"wooden fish",
		130,
		110,
		() =>
			oval(58, 74, 56, 34, "#c0643c") +
			line("M20 82Q58 96 100 80", "#6b2f1a", 8) +
			disc(38, 62, 7, "#6b2f1a") +
			line("M76 44L118 8", "#8b5a3c", 8) +
			disc(76, 42, 13, "#e0982a"),
	);
	// The pupils sit 3 units towards the middle of each eye (41 in an eye at 38, 75 in one at 78),
	// and the brows drop from y 48 to 62 on their way inwards, which together give the scowl. The
	// mouth ends 10 higher on the right, so the grin is crooked.
	const badEgg = picture(
		"bad egg",
		116,
		140,
		() =>
			oval(58, 74, 54, 66, "#f3cf9c") +
			disc(38, 72, 11, "#ffffff") +
			disc(78, 72, 11, "#ffffff") +
			disc(41, 74, 6, "#3d2417") +
			disc(75, 74, 6, "#3d2417") +
			line("M22 48L50 62M94 48L66 62", "#3d2417", 8) +
			line("M34 102Q62 116 84 92", "#7a1f35", 8),
	);
	/** He has been writing them all night: the list reaches down to the floor. */
	const riddles = picture("list of riddles", 104, 260, () =>
		[
			pale(0.25, shape("M20 20H92V244Q60 262 20 240z", "#3a1c10")),
			shape("M14 12H88V232Q78 254 52 242T14 236z", "#fff6dd"),
			shape("M14 236Q30 246 52 242T88 232V218Q64 232 14 222z", "#e8d4a4"),
			...[60, 108, 156, 204].map(
				(y, i) =>
					line(`M26 ${y}h${i % 2 ? 20 : 26}M26 ${y + 14}h${i % 2 ? 26 : 16}`, "#b8a07a", 5) +
					line(`M62 ${y - 4}a9 9 0 1 1 12 9q-3 2 -3 7`, "#d8403a", 6) +
					disc(71, y + 22, 4, "#d8403a"),
			),
			box(4, 4, 94, 18, "#b5482f", 9),
			disc(6, 13, 8, "#f2b940"),
			disc(98, 13, 8, "#f2b940"),
		].join(""),
	);
	/** What is shown with the right replies. */
	const answers = [
		fall,
		woodenFish,
		icon("snowflake", 120),
		icon("lizard", 120),
		icon("tooth", 110),
		badEgg,
	].map((look) =>
		picture(
			`${look.name} on the floor`,
			look.width,
			look.height + 12,
			() => pale(0.4, oval(look.width / 2, look.height - 2, look.width * 0.46, 11, "#3a1c10")) + markup(look),
		),
	);

	/** Down on the knees, and twice with the head to the floor. */
	const kowtow = (side: 1 | -1) => {
		// Both hands go to the same point, so they stay together while the body is down. The
		// constant assertion keeps each pair a fixed tuple instead of a plain number array.
		const kneels = { handL: [22, 92], handR: [22, 92], crouch: 64 } as const;
		// Taking over the kneeling pose first keeps hands and crouch unchanged, so that between
		// the two poses only the body turns and shifts. A side of 1 gives a tilt of 76 and an x of
		// 140; -1 gives -76 and -140. The two signs have to agree for him to go down towards the
		// side he leans to.
		const bows = { ...kneels, tilt: side * 76, x: side * 140 };
		// The keys are shares of the whole length of 1.8, so the head is down at 0.36 and 0.72,
		// about 0.65 and 1.3 into the motion. It begins from the plain standing pose, but the last
		// two keys are both the kneeling one: he rests there from 0.9 on and ends on his knees
		// instead of getting up.
		return motion(
			1.8,
			{},
			through([0, {}], [0.2, kneels], [0.36, bows], [0.54, kneels], [0.72, bows], [0.9, kneels], [1, kneels]),
			{ face: "calm" },
		);
	};

	// The sign of x settles the direction of both the bow and the faint: -262 gives -1 and "left",
	// 278 gives 1 and "right", so each goes down away from the throne in the middle. The extra
	// motions are spread in last, so one with the name of a shared motion would replace it.
	const minister = (name: string, head: HeadName, top: Look["top"], x: number, more: Motions = {}) =>
		person(
			name,
			head,
			{ clothes: "robe", top, trim: "gold", hat: officialHat },
			{
				idle: breathe,
				say: talk,
				idle_dui: laugh({ length: 1.3 }),
				idle_cuo: shiver,
				kneels: kowtow(x < 0 ? -1 : 1),
				faints: faint({ side: x < 0 ? "left" : "right" }),
				...more,
			},
		)
			.at(x, -225)
			.scaled(0.92)
			.size(190, 480);

	// The six floor pictures become got1 to got6 in the order of the questions, all hidden on one
	// spot, so inserting a riddle means inserting its picture at the same position. The wrong
	// objects turn into motions of the green minister: "3_2" becomes idle8051_3_2, in which he
	// holds out the winged money to the left, where the emperor sits. The last round carries a
	// hint in place of a smile, since it is solved on the figure and not by a button.
	return {
		row: {
			configId: 8051,
			levelName: "皇上出谜语",
			title: "皇上爱出脑筋急转弯\n答错一道，就得下台！",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8051, {
			place: palace({ wall: "#8fb5ad", without: ["throne"] }),
			things: [
				thing("", throne).at(0, 100).scaled(1.4),
				person(
					"huangdi",
					"man-beard",
					{
						clothes: "robe",
						top: "gold",
						trim: "red",
						hat: emperorHat,
						pose: "sits",
						holdsIn: "left",
						holds: byHandle(riddles, 0, -0.45),
					},
					{
						// He has thought of something for the old one, and keeps the list where it is seen.
						idle: posing(
							{ handL: [46, 84], handR: [40, 66], lean: 3, head: 6 },
							{ face: "sly", looks: "left" },
						),
						say: watching("left", talk()),
						...listening,
						idle_dui: laugh,
						rages: rage,
					},
					moods("angry"),
				)
					.at(0, -162)
					.scaled(1.06),
				answers.map((look, i) =>
					thing(`got${i + 1}`, look)
						.at(58, -226)
						.hidden(),
				),
				uneasy(minister("zhongchen", "old-man", "sky", -262)),
				minister(
					"jianchen",
					"man",
					"green",
					278,
					Object.fromEntries(
						Object.entries(presents).map(([reply, thing]) => [
							`idle8051_${reply}`,
							give({ thing, side: "left", length: 1.6 }),
						]),
					),
				),
			],
			uses: { zhongchen: {}, jianchen: {} },
			voices: { huangdi: "man", zhongchen: "oldMan", jianchen: "man" },
			asks: "huangdi",
			replies: "jianchen",
			rounds: [
				{
					ask: "什么布，剪刀剪不断？",
					replies: [
						["瀑布", "回皇上，是瀑布！"],
						["臣的裹脚布", "臣的裹脚布！剪刀不敢靠近！"],
						["御膳房的抹布", "御膳房的抹布！粘住了！"],
					],
					smile: "水做的布",
				},
				{
					ask: "什么鱼，天天挨打也不叫疼？",
					replies: [
						["咸鱼", "咸鱼！它已经想开了！"],
						["御花园的金鱼", "御花园的金鱼！怕您罚它！"],
						["庙里的木鱼", "是庙里的木鱼！"],
					],
					smile: "和尚天天敲",
				},
				{
					ask: "什么花，天上开，手里谢？",
					replies: [
						["雪花", "是雪花！一碰就化！"],
						["臣花掉的银子", "臣花掉的银子！一眨眼就没了！"],
						["豆花", "豆花！臣两口就没了！"],
					],
					smile: "一捧就没了",
				},
				{
					ask: "什么老虎，天天趴在墙上？",
					replies: [
						["喝醉的老虎", "喝醉的老虎！"],
						["壁虎", "是壁虎！"],
						["太后", "太后！……臣什么都没说！"],
					],
					smile: "最爱吃蚊子",
				},
				{
					ask: "什么床，人人有，却不能睡？",
					replies: [
						["牙床", "是牙床！上面睡着牙！"],
						["皇上的龙床", "皇上的龙床！臣……臣只躺过一次！"],
						["臣家的床", "臣家的床！被老婆占满了！"],
					],
					smile: "牙齿睡着呢",
				},
				{
					ask: "什么蛋，不能吃，还专干坏事？",
					replies: [
						["臭鸭蛋", "臭鸭蛋！能熏倒一条街！"],
						["恐龙蛋", "恐龙蛋！长大了拆房子！"],
						["坏蛋", "是坏蛋！"],
					],
					smile: "一肚子坏水",
				},
				{
					ask: "最后一个！什么头最响？做给朕看！",
					replies: [
						["蒜头", "蒜头！……掉地上，噗。"],
						["石头", "石头！砸在脚上，最响！"],
						["光头", "光头！拍一下，啪！"],
					],
					hint: "点一下穿绿衣服的大臣，让他磕头",
				},
			],
			lines: {
				8: ["huangdi", "朕又出了七个谜语！只认老答案！"],
				9: ["zhongchen", "唉……昨天七个，还没笑完。"],
				41: ["zhongchen", "皇上，这个臣也会：就是他！"],
				32: ["huangdi", "响头！答对了！有赏！"],
				33: ["jianchen", "谢皇上！赏什么？"],
				34: ["huangdi", "再赏你们一百个谜语！"],
				35: ["huangdi", "不好笑！罚你们讲笑话，讲到朕笑！"],
				36: effect("knock", "8051_heads"),
			},
		}),
	};
});
